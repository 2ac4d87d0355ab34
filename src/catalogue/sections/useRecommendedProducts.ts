import { useRequest } from '#/core/requests/useRequest';
import { homeApi } from '../homeApi';

/** What the platform recommends to whoever has nothing in a list of their own yet. */
export function useRecommendedProducts(count = 4) {
  const { data: reply, isLoading } = useRequest(homeApi.getCards('recommendedProducts', { count }));
  const { products = [], title = '' } = (reply?.status && reply.data) || {};
  return { products, title, isLoading };
}
