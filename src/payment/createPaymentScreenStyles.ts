import type { Theme } from 'design-system';
import { StyleSheet } from 'react-native';

/** What the sections of the checkout share. */
export const createPaymentScreenStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      gap: spacing.sds_12,
      padding: spacing.sds_12,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
    row: {
      minHeight: spacing.sds_32,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_8,
    },
    // A long label goes on below; an amount stays in one piece.
    label: { flexShrink: 1 },
    amount: { flexShrink: 0 },
    title: {
      flexShrink: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_6,
    },
  });
