import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import type { Order } from '#/core/records/Order';

/** Lists that sell the order's courses may be out of date: it is being paid, or was. */
export function noteOrderedCourses({ products = [], items = [] }: Order) {
  for (const { id } of products) noteOwnCourseChange(id);
  for (const { id, product_id = id } of items) noteOwnCourseChange(product_id);
}
