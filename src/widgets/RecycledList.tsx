import { useIsFocused } from '@react-navigation/native';
import { FlashList, type FlashListProps, type FlashListRef } from '@shopify/flash-list';
import { memo, type ReactNode, useEffect, useRef } from 'react';
import { RowCell } from './RowCell';

export interface RecycledListProps<Item> extends FlashListProps<Item> {
  /** What the user asked to see, such as a search or a page: a new one is shown from its top. */
  query?: unknown;
}

/** Recycled rows whose order changes by what the user does. */
export const RecycledList = <Item,>(props: RecycledListProps<Item>) => (
  <DrawnInView isInView={useIsFocused()}>
    <Rows {...props} />
  </DrawnInView>
);

/** A browser gives the rows of a covered page no height: drawn there, the list would lose its place. */
const DrawnInView = memo(
  ({ children }: { isInView: boolean; children: ReactNode }) => children,
  (_, { isInView }) => !isInView,
);

function Rows<Item>({ query, ...props }: RecycledListProps<Item>) {
  const list = useRef<FlashListRef<Item>>(null);
  // Rows that come at a second try were asked for long before.
  const isEmpty = !props.data?.length;
  useEffect(() => {
    // An animation would end where new rows come.
    list.current?.scrollToOffset({ offset: 0, animated: false });
  }, [query, isEmpty]);

  return (
    <FlashList
      ref={list}
      CellRendererComponent={RowCell}
      maintainVisibleContentPosition={LETS_ROWS_MOVE}
      {...props}
    />
  );
}

/**
 * The library holds on to the row that was first: a course just bought, marked or found would come in
 * out of sight, above it.
 */
const LETS_ROWS_MOVE = { disabled: true };
