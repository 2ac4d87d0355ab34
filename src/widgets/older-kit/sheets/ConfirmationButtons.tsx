/*
 * Lays out an accept and a reject button side by side. It keeps no state and closes nothing: each
 * press goes straight to the caller's handler, so whoever shows the buttons decides what follows.
 * The default colours suit a removal, with accept in `error` and reject in the quieter `tertiary`.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '../AppButton';
import { spacing } from '../theme/spacing';

export interface ConfirmationButtonsProps {
  acceptTitle?: string;
  rejectTitle?: string;
  onAcceptPress?: () => void;
  onRejectPress?: () => void;
  acceptColor?: AppButtonProps['color'];
  rejectColor?: AppButtonProps['color'];
  acceptVariant?: AppButtonProps['variant'];
  rejectVariant?: AppButtonProps['variant'];
  /** Both concern the accept button alone. */
  disabled?: boolean;
  loading?: boolean;
  /**
   * Names the row only. The ids of the two buttons are fixed, so two such rows on one screen share
   * them.
   */
  testID?: string;
}

export function ConfirmationButtons({
  acceptTitle,
  rejectTitle,
  onAcceptPress,
  onRejectPress,
  acceptColor = 'error',
  rejectColor = 'tertiary',
  acceptVariant = 'fill',
  rejectVariant = 'fill',
  disabled = false,
  loading = false,
  testID = 'container',
}: ConfirmationButtonsProps) {
  return (
    <View testID={testID} style={styles.row}>
      <AppButton
        testID="acceptButton"
        title={acceptTitle}
        color={acceptColor}
        variant={acceptVariant}
        disabled={disabled}
        inProgress={loading}
        onPress={onAcceptPress}
        style={styles.button}
      />
      <AppButton
        testID="rejectButton"
        title={rejectTitle}
        color={rejectColor}
        variant={rejectVariant}
        onPress={onRejectPress}
        style={styles.button}
      />
    </View>
  );
}

/**
 * Two buttons of 48% leave 4% of the row, which `space-between` puts between them: 12 points in a
 * row of 300.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    marginVertical: spacing.sizeSpacing6,
  },
  button: { width: '48%' },
});
