import type { Theme } from 'design-system';
import { StyleSheet } from 'react-native';
import { createPaymentScreenStyles } from '#/payment/createPaymentScreenStyles';

/** What the cards of the checkout share, with each other and with those of the course checkout. */
export const createCheckoutStyles = (theme: Theme) => ({
  ...createPaymentScreenStyles(theme),
  ...createOwnStyles(theme),
});

const createOwnStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    content: { gap: spacing.sds_16, padding: spacing.sds_16 },
    summary: { gap: spacing.sds_4, borderColor: color.bg.brandLightHover },
    terms: { textDecorationLine: 'underline' },
    shrinking: { flexShrink: 1 },
  });
