import type { Order } from '#/core/records/Order';
import { getOrderKind } from './orderKind';

/** Only the first two are the platform's last word. */
export type OrderOutcome = 'paid' | 'cancelled' | 'pending' | 'unknown';

const OUTCOMES = new Map<string | undefined, OrderOutcome>([
  ['pay', 'paid'],
  ['cancel', 'cancelled'],
  ['pending', 'pending'],
]);

/**
 * What became of an order. One of credit has a status only until it is paid; but what may still be paid
 * isn't yet, whatever else is missing.
 */
export function getOrderOutcome(order: Order): OrderOutcome {
  if (order.status !== undefined) return OUTCOMES.get(order.status) ?? 'unknown';
  if (order.can_pay) return 'pending';
  return getOrderKind(order) === 'credit' ? 'paid' : 'unknown';
}
