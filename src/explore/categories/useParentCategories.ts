import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { exploreApi } from '../exploreApi';

/** The top-level categories that lead somewhere. */
export function useParentCategories() {
  const { data, isLoading } = useRequestImmutable(exploreApi.categories());
  const categories = useAcceptedReply(data)?.data ?? [];
  return { categories: categories.filter(({ childs = [] }) => childs.length > 0), isLoading };
}
