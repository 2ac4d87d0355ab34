import { AppBottomSheet } from 'design-system';
import { Fragment, type ReactNode, useState } from 'react';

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
