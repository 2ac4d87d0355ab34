import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { exploreApi } from '../exploreApi';

/** The top-level categories that lead somewhere. */
export function useParentCategories() {
  const { data, isLoading } = useRequestImmutable(exploreApi.categories());
  const categories = (data?.status && data.data) || [];
  return { categories: categories.filter(({ childs = [] }) => childs.length > 0), isLoading };
}
