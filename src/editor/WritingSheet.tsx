import { AppBottomSheet } from 'design-system';
import { type ComponentProps, Fragment, type ReactNode } from 'react';
import { useLeave } from '#/core/unsent/useLeave';
import { useWriter } from '#/core/unsent/useWriter';

interface WritingSheetProps
  extends Omit<ComponentProps<typeof AppBottomSheet>, 'children' | 'onDropBackPress'> {
  visible: boolean;
  /** That of the text which is written here; none while it shows something else. */
  purpose?: string;
  onClose: () => void;
  /** Whatever closes the sheet for the user calls `close`. */
  children: (close: () => void) => ReactNode;
}

/** A sheet to write in. Whoever closes it gives up what they wrote since they last sent it. */
export function WritingSheet({ visible, purpose, onClose, children, ...sheet }: WritingSheetProps) {
  const { turn } = useWriter();
  // The sheet also tells when its owner has hidden it.
  const close = useLeave(visible ? purpose : undefined, onClose);

  return (
    <AppBottomSheet {...sheet} visible={visible} onDropBackPress={close}>
      <Fragment key={turn}>{children(close)}</Fragment>
    </AppBottomSheet>
  );
}
