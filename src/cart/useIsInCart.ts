import type { ProductCard } from '#/core/records/ProductCard';
import { UNKNOWN_IDS, useCartIds } from './CartContext';

/** Lists are seldom fetched again: what their records say of the cart counts only until it is known. */
export function useIsInCart({ id, in_cart = false }: Pick<ProductCard, 'id' | 'in_cart'>): boolean {
  const ids = useCartIds();
  return ids === UNKNOWN_IDS ? in_cart : ids.has(id);
}
