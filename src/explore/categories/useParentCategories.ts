import { exploreApi } from '#/core/api/exploreApi';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';

/** The top-level categories that lead somewhere. */
export function useParentCategories() {
  const { data, error, mutate } = useRequestImmutable(exploreApi.categories());
  const categories = useAcceptedReply(data)?.data;
  return {
    categories: (categories ?? []).filter(({ childs = [] }) => childs.length > 0),
    isLoading: !data && !error,
    /** Why there are none: the call's error, or a reply that refused or brought nothing. */
    failure: categories ? undefined : (error ?? data),
    reload: () => mutate(undefined, { revalidate: true }),
  };
}
