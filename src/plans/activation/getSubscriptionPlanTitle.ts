/*
 * Finds a display name for a subscription by trying three sources in turn and taking the first
 * that isn't empty.
 */
import type { SubscriptionStatus } from '#/core/records/SubscriptionStatus';
import { type PlainTextKey, t } from '#/texts/t';

/**
 * Several spellings of one slug lead to the same text. Keys must be in lower case, since the slug
 * is lowered before the lookup.
 */
const TITLE_KEYS = new Map<string, PlainTextKey>([
  ['monthly', 'subscription.monthly'],
  ['six-month', 'subscription.sixMonths'],
  ['six_months', 'subscription.sixMonths'],
  ['sixmonths', 'subscription.sixMonths'],
  ['yearly', 'subscription.oneYear'],
  ['one_year', 'subscription.oneYear'],
  ['oneyear', 'subscription.oneYear'],
]);

/** What the user's plan is called: by the platform, else by its slug. */
export function getSubscriptionPlanTitle(status: SubscriptionStatus | null, fallback = ''): string {
  const { title, plan_slug = '' } = status ?? {};
  return title || t(TITLE_KEYS.get(plan_slug.toLowerCase())) || fallback;
}
