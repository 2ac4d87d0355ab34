import type { Order } from '#/core/records/Order';

/** The courses of an order, as its details or the history list them. */
export function getOrderedCourseIds({ products = [], items = [] }: Order): number[] {
  const ids = [
    ...products.map(({ id }) => id),
    ...items.map(({ id, product_id = id }) => product_id),
  ];
  return [...new Set(ids)];
}
