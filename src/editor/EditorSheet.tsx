import { AppBottomSheet } from 'design-system';
import { Fragment, type ReactNode, useEffect, useState } from 'react';
import { loadEditorPage } from './page/loadEditorPage';

interface EditorSheetProps {
  visible: boolean;
  /** Also called once the sheet has gone: it must bear a second call. */
  onClose: () => void;
  children: ReactNode;
}

/** A sheet nearly as high as the screen. What stands in it starts anew each time it opens. */
export function EditorSheet({ visible, onClose, children }: EditorSheetProps) {
  const [opening, setOpening] = useState({ visible, count: 0 });
  if (opening.visible !== visible) setOpening({ visible, count: opening.count + 1 });

  useEffect(() => {
    // There at once when the sheet opens. A failure is met again then.
    loadEditorPage().catch(() => {});
  }, []);

  return (
    <AppBottomSheet
      visible={visible}
      snapPoint="95%"
      isEdgeToEdge
      // A swipe over the text scrolls the text, and must not take the sheet away with it.
      enableContentPanningGesture={false}
      onDropBackPress={onClose}
    >
      <Fragment key={opening.count}>{children}</Fragment>
    </AppBottomSheet>
  );
}
