import { useCartIds } from '#/cart/CartContext';
import { cartApi } from '#/core/api/cartApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ProductCard } from '#/core/records/ProductCard';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';

const COUNT = 8;
const NO_PRODUCTS: ProductCard[] = [];

export function useCartRecommendations() {
  const { isLoggedIn } = useAuth();
  const cartIds = useCartIds();
  const { data, error, isLoading } = useRequestImmutable(
    isLoggedIn ? cartApi.getRecommended(COUNT, [...cartIds]) : null,
    // The former list stands until the one for the changed cart is there.
    { keepPreviousData: true, revalidateOnFocus: false },
  );

  useFailureMessage({ data, error });

  const listItems = data?.products ?? NO_PRODUCTS;
  return { listItems, isLoading: isLoading && listItems.length === 0 };
}
