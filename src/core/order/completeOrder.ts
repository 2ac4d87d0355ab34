import type { Order } from '#/core/records/Order';

/** An order with what another reply tells of it besides. */
export function completeOrder(order: Order, other?: Order): Order {
  const told = Object.entries(order).filter(([, value]) => value !== undefined && value !== '');
  return { ...other, ...(Object.fromEntries(told) as Order) };
}
