/*
 * Lists the price of a plan, the plan's own discount, the coupon's discount if there is one, and
 * the total. Nothing is kept here: the amounts are worked out anew on each render from the plan
 * and the accepted coupon.
 */
import { useStyledTheme, useTheme } from 'design-system';
import { LinearGradient } from 'expo-linear-gradient';
import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';
import { SummaryRow } from '#/payment/SummaryRow';
import { getOldPrice } from '#/plans/planPrices';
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
  const { title = '', price = 0 } = plan;
  // With an old price of 1200 and a price of 900 the rows show 1200 and a discount of 300; a
  // coupon that takes off 200 and names no final price brings the total to 700. Without an old
  // price the list price equals the price, and the discount row shows 0.
  const listPrice = getOldPrice(plan) ?? price;
  const couponDiscount = getCouponDiscount(appliedCoupon);
  return (
    <LinearGradient
      colors={[color.bg.brandLight, color.bg.primary]}
      style={[styles.card, styles.summary]}
    >
      <SummaryRow label={t('subscription.subscriptionPlan', { plan: title })} amount={listPrice} />
      <SummaryRow label={t('subscription.discount')} amount={listPrice - price} color="success" />
      {couponDiscount > 0 && (
        <SummaryRow
          label={t('subscription.discountApplied')}
          amount={couponDiscount}
          color="success"
        />
      )}
      <SummaryRow
        label={t('subscription.totalAmount')}
        amount={couponDiscount > 0 ? getPayableAmount(plan, appliedCoupon) : price}
        emphasized
      />
    </LinearGradient>
  );
}
