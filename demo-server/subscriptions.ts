/*
 * Lists the plans for sale and puts a bought one into the account's library. settleOrder calls
 * activatePlan once an order is paid; from then on hasAccess opens every course that has a price,
 * and findObstacle stops a second subscription.
 */
import type { Account } from './accounts';
import type { SubscriptionPlan } from './data/records';
import { dateText } from './dateText';
import { findById } from './findById';
import { libraryOf } from './library';

/**
 * The three price fields are written by hand and must agree: 1,500,000 less 20 percent is
 * 1,200,000, and 2,700,000 less 28 percent is 1,944,000.
 */
export const plans: SubscriptionPlan[] = [
  {
    id: 9,
    slug: 'six_months',
    title: 'شش‌ماهه',
    description: '',
    price: 1_200_000,
    price_before_discount: 1_500_000,
    discount_percent: 20,
    duration_days: 180,
  },
  {
    id: 10,
    slug: 'yearly',
    title: 'یک‌ساله',
    description: 'یک سال دسترسی به همه آموزش‌ها',
    price: 1_944_000,
    price_before_discount: 2_700_000,
    discount_percent: 28,
    duration_days: 365,
  },
];

export const SUBSCRIBED_ALREADY = 'اشتراک شما فعال است و نیازی به خرید اشتراک دیگری ندارید.';

export const findPlan = (id: unknown) => findById(plans, id);

/**
 * Replaces whatever subscription was there, and does nothing for an unknown plan. The remaining
 * days are stored as a number at this moment: 365 for the yearly plan, with its end 24 * 365 =
 * 8760 hours ahead.
 */
export function activatePlan(account: Account, planId: number) {
  const plan = findPlan(planId);
  if (!plan) return;
  libraryOf(account).subscription = {
    is_active: true,
    title: plan.title,
    plan_slug: plan.slug,
    started_at: dateText(0),
    expire_at: dateText(24 * plan.duration_days),
    remaining_days: plan.duration_days,
  };
}
