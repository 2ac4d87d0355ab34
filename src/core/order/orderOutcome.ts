import type { Order } from '#/core/records/Order';
import { getOrderKind } from './orderKind';

/** Only the first two are the platform's last word. */
export type OrderOutcome = 'paid' | 'cancelled' | 'pending' | 'unknown';

const OUTCOMES = new Map<string | undefined, OrderOutcome>([
  ['pay', 'paid'],
  ['cancel', 'cancelled'],
  ['pending', 'pending'],
]);

/** What became of an order. One of credit has a status only until it is paid. */
export const getOrderOutcome = (order: Order): OrderOutcome =>
  order.status === undefined && getOrderKind(order) === 'credit'
    ? 'paid'
    : (OUTCOMES.get(order.status) ?? 'unknown');
