import { type RefObject, useLayoutEffect } from 'react';
import { View, type ViewProps } from 'react-native';

interface RowCellProps extends ViewProps {
  index: number;
  ref: RefObject<(View & HTMLElement) | null>;
}

/** A row of a list that draws rows anew, in any order: keys still go down them as they stand. */
export function RowCell({ index, ref, style, ...cell }: RowCellProps) {
  useLayoutEffect(() => {
    ref.current?.parentElement?.style.setProperty('reading-flow', 'source-order');
  }, [ref]);
  return (
    <View
      {...cell}
      ref={ref}
      style={[style, { readingOrder: String(index) } as ViewProps['style']]}
    />
  );
}
