import { AppText, ThousandSeparator, useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { t } from '#/texts/t';
import { getCouponDiscount, getPayableAmount } from './coupon';
import { createCheckoutStyles } from './createCheckoutStyles';

interface SubscriptionPlanSummaryProps {
  plan: SubscriptionPlan;
  appliedCoupon: SubscriptionCoupon | undefined;
}

/** What the plan costs, and what makes it cheaper. */
export function SubscriptionPlanSummary({ plan, appliedCoupon }: SubscriptionPlanSummaryProps) {
  const { color } = useTheme();
  const styles = useStyledTheme(createCheckoutStyles);
  const { title = '', price = 0, price_before_discount = price } = plan;
  const couponDiscount = getCouponDiscount(appliedCoupon);
  return (
    <LinearGradient
      colors={[color.bg.brandLight, color.bg.primary]}
      style={[styles.card, styles.summary]}
    >
      <AmountRow
        label={t('subscription.subscriptionPlan', { plan: title })}
        amount={price_before_discount}
      />
      <AmountRow
        label={t('subscription.discount')}
        amount={price_before_discount - price}
        color="success"
      />
      {couponDiscount > 0 && (
        <AmountRow
          label={t('subscription.discountApplied')}
          amount={couponDiscount}
          color="success"
        />
      )}
      <AmountRow
        label={t('subscription.totalAmount')}
        amount={couponDiscount > 0 ? getPayableAmount(plan, appliedCoupon) : price}
        isTotal
      />
    </LinearGradient>
  );
}

interface AmountRowProps {
  label: string;
  amount: number;
  color?: 'primary' | 'success';
  isTotal?: boolean;
}

function AmountRow({ label, amount, color = 'primary', isTotal = false }: AmountRowProps) {
  const styles = useStyledTheme(createCheckoutStyles);
  return (
    <View style={styles.row}>
      <AppText variant={isTotal ? 'Headline_xsm' : 'Body_sm'} style={styles.shrinking}>
        {label}
      </AppText>
      <AppText variant={isTotal ? 'Headline_sm' : 'Title_md_medium'} color={color}>
        {ThousandSeparator(amount)} <AppText variant="Body_sm">{t('common.toman')}</AppText>
      </AppText>
    </View>
  );
}
