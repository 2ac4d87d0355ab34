/*
 * Fills a bottom sheet with a question, an optional note and two buttons. It keeps no state: the
 * owner shows and hides it through `visible`.
 */
import { AppBottomSheet, type AppButton, AppText, commonStyles } from 'design-system';
import type { ComponentProps } from 'react';

type ButtonProps = ComponentProps<typeof AppButton>;

interface ConfirmationSheetProps {
  visible: boolean;
  title?: string;
  /**
   * Serves twice: as the text in the sheet and as the sheet's `label`.
   */
  description: string;
  /** What else goes with it. */
  note?: string;
  acceptButton: ButtonProps;
  /** Leaving the sheet by any way runs its action too. */
  rejectButton: ButtonProps;
}

/** Asks before something is lost. */
export function ConfirmationSheet({
  visible,
  title,
  description,
  note,
  acceptButton,
  rejectButton,
}: ConfirmationSheetProps) {
  // The caller's button props are spread last, so a `size` or `variant` among them replaces the
  // preset one. A key passed as undefined does so too, and leaves no preset behind.
  return (
    <AppBottomSheet
      visible={visible}
      title={title}
      label={description}
      onDropBackPress={rejectButton.onPress}
      actionButtons={{
        primary: { size: 'lg', variant: 'danger', ...acceptButton },
        secondary: { size: 'lg', variant: 'neutral', appearance: 'ghost', ...rejectButton },
      }}
    >
      <AppText variant="Body_lg" style={commonStyles.mb8}>
        {description}
      </AppText>
      {note && (
        <AppText variant="Body_sm" color="secondary">
          {note}
        </AppText>
      )}
    </AppBottomSheet>
  );
}
