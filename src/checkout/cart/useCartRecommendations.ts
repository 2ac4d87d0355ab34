/*
 * Fetches up to eight recommended products for what is in the cart and reports failures itself, so
 * that the caller only gets a list and a loading flag.
 */
import { useCartIds } from '#/cart/CartContext';
import { cartApi } from '#/core/api/cartApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ProductCard } from '#/core/records/ProductCard';
import { hardlyChanges } from '#/core/requests/hardlyChanges';
import { useAwaited } from '#/core/requests/useAwaited';
import { useFailureMessage } from '#/core/requests/useFailureMessage';

const COUNT = 8;
/**
 * One shared array, so that an empty list keeps its identity from one render to the next.
 */
const NO_PRODUCTS: ProductCard[] = [];

export function useCartRecommendations() {
  // Without a login, null takes the place of the request.
  const { isLoggedIn } = useAuth();
  const cartIds = useCartIds();
  const [listItems = NO_PRODUCTS, { isLoading, failure, renewalFailure }] = useAwaited(
    isLoggedIn ? cartApi.getRecommended(COUNT, [...cartIds]) : null,
    ({ products }) => products ?? NO_PRODUCTS,
    // The former list stands until the one for the changed cart is there.
    { ...hardlyChanges, keepPreviousData: true, revalidateOnFocus: false },
  );
  useFailureMessage(failure ?? renewalFailure);
  return { listItems, isLoading };
}
