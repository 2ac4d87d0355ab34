import { useAwaited } from '#/core/requests/useAwaited';
import { homeApi } from '../homeApi';

/** What the platform recommends to whoever has nothing in a list of their own yet. */
export function useRecommendedProducts(count = 4) {
  const [cards, { isLoading }] = useAwaited(
    homeApi.getCards('recommendedProducts', { count }),
    ({ data }) => data,
  );
  const { products = [], title = '' } = cards ?? {};
  return { products, title, isLoading };
}
