/*
 * Picks the first plan that lasts 365 days or has a lower-case "year" in its slug.
 */
import type { SubscriptionPlan } from '#/core/records/SubscriptionPlan';

export const findYearlyPlan = (plans: readonly SubscriptionPlan[]) =>
  plans.find(({ duration_days, slug }) => duration_days === 365 || slug?.includes('year'));
