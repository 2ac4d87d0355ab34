import type { Order } from '#/core/records/Order';
import { getOrderKind } from './orderKind';

/** Only the first two are the platform's last word. */
export type OrderOutcome = 'paid' | 'cancelled' | 'pending' | 'unknown';

/** What became of an order. */
export function getOrderOutcome(order: Order): OrderOutcome {
  switch (order.status) {
    case 'pay':
      return 'paid';
    case 'cancel':
      return 'cancelled';
    case 'pending':
      return 'pending';
    case undefined:
      // One of credit has a status only until it is paid.
      return getOrderKind(order) === 'credit' ? 'paid' : 'unknown';
    default:
      return 'unknown';
  }
}
