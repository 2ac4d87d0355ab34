import type { SubscriptionCoupon } from '#/core/records/SubscriptionCoupon';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';

/** What a coupon takes off, in toman; one that is accepted may take off nothing. */
export const getCouponDiscount = (coupon: SubscriptionCoupon | undefined) =>
  (coupon?.valid && coupon.discount_amount) || 0;

/** What is to be paid for a plan, with its coupon. */
export function getPayableAmount(
  { price = 0 }: SubscriptionPlan,
  coupon: SubscriptionCoupon | undefined,
): number {
  if (!coupon?.valid) return price;
  return coupon.final_price ?? price - getCouponDiscount(coupon);
}
