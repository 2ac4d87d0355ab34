import { toPersianNumbers } from '#/core/digits';
import { formatPrice } from '#/core/product/price';
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';

/** What 30 days of a plan cost, in whole thousands of toman; nothing for a plan without a length. */
export function getMonthlyPrice({ price, duration_days }: SubscriptionPlan): number | undefined {
  if (!price || !duration_days) return;
  return Math.round(price / (duration_days / 30) / 1000) * 1000;
}

/** The least that a month costs, or nothing when that can't be said of any plan. */
export function getLowestMonthlyPrice(plans: readonly SubscriptionPlan[]): number | undefined {
  const prices = plans.flatMap((plan) => getMonthlyPrice(plan) ?? []);
  return prices.length ? Math.min(...prices) : undefined;
}

/** The price to strike through: only one that the plan has come down from. */
export const getOldPrice = ({ price = 0, price_before_discount = 0 }: SubscriptionPlan) =>
  price_before_discount > price ? price_before_discount : undefined;

/** "۱٬۹۴۴٬۰۰۰", as Persian print parts the thousands. */
export const formatPersianPrice = (price: number) =>
  toPersianNumbers(formatPrice(Math.round(price))).replaceAll(',', '٬');
