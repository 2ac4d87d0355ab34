import type { Course } from '#/core/records/Course';
import type { Product } from '#/core/records/Product';

export type PurchaseAction =
  | 'study'
  | 'awaitPayment'
  | 'soldOut'
  | 'openCart'
  | 'addToCart'
  | 'startFree'
  | 'preRegistered'
  | 'preRegister';

/** How many of the items that are posted with a course are left; null when none goes with it. */
export const getStock = ({ has_auxiliary_product, auxiliary_product }: Product) =>
  has_auxiliary_product ? (auxiliary_product?.inventory ?? null) : null;

/** What this device knows of a course beside the course itself. */
interface Steps {
  isInCart?: boolean;
  /** In an app store, without the platform's word on it. */
  isPaid?: boolean;
}

/** The one thing that this user can do with this course; the first rule that fits decides. */
export function getPurchaseAction(
  { product, user }: Course,
  { isInCart, isPaid }: Steps,
): PurchaseAction {
  if (user.is_buy) return 'study';
  if (isPaid) return 'awaitPayment';
  if (getStock(product) === 0) return 'soldOut';
  if (isInCart) return 'openCart';
  const { price = 0 } = product;
  const isPublished = product.status === 'published';
  if (isPublished && price > 0) return 'addToCart';
  if (isPublished && product.price === 0) return 'startFree';
  return isPublished || user.is_notify_on_publish ? 'preRegistered' : 'preRegister';
}
