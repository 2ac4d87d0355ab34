/*
 * Checks the order in which a plan's name is looked up: title, then known slug, then fallback.
 */
import { getSubscriptionPlanTitle } from './getSubscriptionPlanTitle';

test.each([
  ['its title before its slug', { title: 'ویژه', plan_slug: 'yearly' }, 'ویژه'],
  ['its slug in any letter case', { title: '', plan_slug: 'YEARLY' }, 'یک‌ساله'],
  ['the fallback for an unknown slug', { plan_slug: 'weekly' }, 'طرح من'],
  ['the fallback without a subscription', null, 'طرح من'],
])('a plan is named by %s', (_, status, expected) => {
  // Each case passes the same fallback, so getting it back proves that both earlier sources came
  // up empty.
  expect(getSubscriptionPlanTitle(status, 'طرح من')).toBe(expected);
});
