import { type ComponentProps, Fragment, useEffect, useState } from 'react';
import { loadEditorPage } from './page/loadEditorPage';
import { WritingSheet } from './WritingSheet';

type EditorSheetProps = Pick<
  ComponentProps<typeof WritingSheet>,
  'visible' | 'purpose' | 'onClose' | 'children'
>;

/** A sheet nearly as high as the screen. What stands in it starts anew each time it opens. */
export function EditorSheet({ visible, children, ...sheet }: EditorSheetProps) {
  const [opening, setOpening] = useState({ visible, count: 0 });
  if (opening.visible !== visible) setOpening({ visible, count: opening.count + 1 });

  useEffect(() => {
    // There at once when the sheet opens. A failure is met again then.
    loadEditorPage().catch(() => {});
  }, []);

  return (
    <WritingSheet
      {...sheet}
      visible={visible}
      snapPoint="95%"
      isEdgeToEdge
      // A swipe over the text scrolls the text, and must not take the sheet away with it.
      enableContentPanningGesture={false}
    >
      {(close) => <Fragment key={opening.count}>{children(close)}</Fragment>}
    </WritingSheet>
  );
}
