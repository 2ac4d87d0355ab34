/*
 * Shows one sheet with two steps: a choice between editing and removing, then a question with an
 * accept and a reject button. The `confirming` flag picks the step and the sheet's label with it.
 * Removing only moves on to the question; the caller's `onAcceptPress` runs once that is accepted.
 * Editing goes straight to `onEditAction`, which has to hide the sheet itself.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { t } from '#/texts/t';
import { AppButton } from '../AppButton';
import { NativeAppText } from '../NativeAppText';
import { useTheme } from '../theme/useTheme';
import { BottomSheetLayout } from './BottomSheetLayout';
import { ConfirmationButtons, type ConfirmationButtonsProps } from './ConfirmationButtons';

/**
 * `disabled` and `testID` can't be set from here. The titles, colours, variants and `loading`
 * travel on to the confirmation buttons untouched in `buttons`.
 */
interface EditableSheetProps extends Omit<ConfirmationButtonsProps, 'disabled' | 'testID'> {
  visible: boolean;
  onCloseSheet: () => void;
  /** Hides the sheet and opens the editor. */
  onEditAction: () => void;
  editTitle: string;
  removeTitle: string;
  /** The question that is asked before anything is removed. */
  removeDescription: string;
}

/** Offers to edit or remove something of the user's own, and asks once more before removing it. */
export function EditableSheet({
  visible,
  onCloseSheet,
  onEditAction,
  editTitle,
  removeTitle,
  removeDescription,
  onAcceptPress,
  onRejectPress,
  ...buttons
}: EditableSheetProps) {
  const { spacing } = useTheme();
  // Hiding the sheet doesn't unmount this component, so the flag would outlast it; `close` puts it
  // back, and the next opening starts with the choice.
  const [confirming, setConfirming] = useState(false);

  // Both answers and the sheet's own wish to leave end here, so `onCloseSheet` should bear being
  // called again for a sheet that is already closing.
  function close() {
    setConfirming(false);
    onCloseSheet();
  }

  return (
    <BottomSheetLayout
      visible={visible}
      label={confirming ? removeDescription : t('access.qaTab.options')}
      onDropBackPress={close}
    >
      {confirming ? (
        <>
          <NativeAppText color="onBackground" textAlign="center">
            {removeDescription}
          </NativeAppText>
          <ConfirmationButtons
            {...buttons}
            onAcceptPress={() => {
              // The caller's handler goes first and isn't awaited. If it throws, `close` isn't
              // reached and the question stays.
              onAcceptPress?.();
              close();
            }}
            onRejectPress={() => {
              onRejectPress?.();
              close();
            }}
          />
        </>
      ) : (
        <View style={{ gap: spacing.sizeSpacing4 }}>
          <AppButton
            title={editTitle}
            iconRight="pen"
            color="secondary"
            variant="text"
            width="full"
            onPress={onEditAction}
          />
          <AppButton
            title={removeTitle}
            iconRight="trash-can"
            color="error"
            variant="text"
            width="full"
            onPress={() => setConfirming(true)}
          />
        </View>
      )}
    </BottomSheetLayout>
  );
}
