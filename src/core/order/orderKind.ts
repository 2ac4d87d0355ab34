import type { Order } from '#/core/records/Order';
import { getOrderedCourseIds } from './getOrderedCourseIds';

export type OrderKind = 'courses' | 'credit' | 'plan';

/** What an order buys. Only courses and credit leave a trace in it. */
export function getOrderKind(order: Order): OrderKind {
  if (getOrderedCourseIds(order).length > 0) return 'courses';
  const { buy_credit_amount, total_balance } = order;
  return (buy_credit_amount ?? total_balance) === undefined ? 'plan' : 'credit';
}
