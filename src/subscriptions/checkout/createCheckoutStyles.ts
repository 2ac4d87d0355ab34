import type { Theme } from 'design-system';
import { StyleSheet } from 'react-native';

/** What the cards of the checkout share. */
export const createCheckoutStyles = ({ border, color, radius, spacing }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    loading: { alignItems: 'center', justifyContent: 'center' },
    content: { gap: spacing.sds_16, padding: spacing.sds_16 },
    terms: { textDecorationLine: 'underline' },
    card: {
      gap: spacing.sds_16,
      padding: spacing.sds_16,
      borderWidth: border.border_size_1,
      borderColor: color.border.default,
      borderRadius: radius.rounded12,
    },
    summary: { gap: spacing.sds_8, borderColor: color.bg.brandLightHover },
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: spacing.sds_8,
    },
    title: {
      flexShrink: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
    },
    shrinking: { flexShrink: 1 },
  });
