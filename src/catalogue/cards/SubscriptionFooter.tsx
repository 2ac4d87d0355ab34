/*
 * Shows the price of a course in one row with the word for free, and the subscription text below.
 * ProductCardGrid puts it in the place of CardFooter, on a slightly taller card.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { formatPrice } from '#/core/product/price';
import { t } from '#/texts/t';

/** What the course costs alone, and that a subscription opens it. */
export function SubscriptionFooter({ price = 0 }: { price?: number }) {
  // A course without a price passes undefined, which the default turns into 0 before formatPrice
  // sees it.
  const styles = useStyledTheme(createSubscriptionFooterStyles);
  return (
    <View style={styles.footer}>
      <View style={styles.row}>
        <AppText variant="Title_md_demibold">{formatPrice(price)}</AppText>
        <AppText variant="Body_xxsm" color="secondary">
          {t('common.toman')}
        </AppText>
        <AppText variant="Body_sm" color="brand" style={styles.free}>
          {t('course.free')}
        </AppText>
      </View>
      <AppText variant="Body_sm" color="brand" textAlign="left">
        {t('subscription.inSubscriptionPlan')}
      </AppText>
    </View>
  );
}

/**
 * The automatic margin takes up the free room in the row and pushes the word for free away from
 * the price and its unit.
 */
const createSubscriptionFooterStyles = ({ spacing }: Theme) =>
  StyleSheet.create({
    footer: { marginTop: spacing.sds_2 },
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_4 },
    free: { marginRight: 'auto' },
  });
