import type { Order } from '#/core/records/Order';
import { getOrderedCourseIds } from './getOrderedCourseIds';

export type OrderKind = 'courses' | 'credit' | 'plan';

/**
 * What an order buys, as far as it tells. Only courses and credit leave a trace in it; one that lists no
 * courses at all may have bought anything.
 */
export function getOrderKind(order: Order): OrderKind | undefined {
  if (getOrderedCourseIds(order).length > 0) return 'courses';
  const { buy_credit_amount, total_balance, items, products } = order;
  if ((buy_credit_amount ?? total_balance) !== undefined) return 'credit';
  return (items ?? products) && 'plan';
}
