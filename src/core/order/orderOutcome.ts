import type { Order } from '#/core/records/Order';

/** Only the first two are the platform's last word. */
export type OrderOutcome = 'paid' | 'cancelled' | 'pending' | 'unknown';

const OUTCOMES = new Map<string, OrderOutcome>([
  ['pay', 'paid'],
  ['cancel', 'cancelled'],
  ['pending', 'pending'],
]);

/** "ناموفق" (failed) ends in "موفق" (successful). */
const TITLES: [words: RegExp, outcome: OrderOutcome][] = [
  [/نا\u200c?موفق/, 'cancelled'],
  [/موفق/, 'paid'],
  [/در انتظار پرداخت/, 'pending'],
];

/** What the platform says has become of an order; nothing where it doesn't say. */
export function getOrderOutcome(order: Order): OrderOutcome | undefined {
  const { status, status_title: title, can_pay, payments = [] } = order;
  if (status) return OUTCOMES.get(status) ?? 'unknown';
  // What may still be paid isn't yet.
  if (can_pay) return 'pending';
  if (title) return TITLES.find(([words]) => words.test(title))?.[1] ?? 'unknown';
  const successes = payments.map(({ is_success }) => is_success);
  if (successes.includes(true)) return 'paid';
  return successes.includes(false) ? 'unknown' : undefined;
}
