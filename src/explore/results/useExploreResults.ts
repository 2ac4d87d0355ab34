import { useEffect } from 'react';
import { type ExploreSearchQuery, exploreApi } from '#/core/api/exploreApi';
import type { RequestHandle } from '#/core/http/HttpService';
import { useAwaited } from '#/core/requests/useAwaited';
import type { ExploreState } from '../exploreState';

/**
 * What was found for the current query. The courses are searched for whatever is shown: whoever comes
 * back to them finds them there.
 */
export function useExploreResults({
  searchType,
  apiFilter,
}: Pick<ExploreState, 'searchType' | 'apiFilter'>) {
  const products = useSearch(exploreApi.productSearchV2(apiFilter), apiFilter);
  const landings = useSearch(
    searchType === 'landing' ? exploreApi.landingSearchV2(apiFilter) : null,
    apiFilter,
  );
  const instructors = useSearch(
    searchType === 'instructor' ? exploreApi.instructorSearchV2(apiFilter) : null,
    apiFilter,
  );

  const shown = { product: products, landing: landings, instructor: instructors }[searchType];
  const { total_pages = 0, total_items = 0 } = shown.found?.pagination ?? {};
  return {
    products: products.found?.products ?? [],
    landings: landings.found?.landings ?? [],
    instructors: instructors.found?.instructors ?? [],
    isLoading: products.isLoading || landings.isLoading || instructors.isLoading,
    totalPages: total_pages,
    totalCount: total_items,
  };
}

function useSearch<Body>(handle: RequestHandle<Body> | null, query: ExploreSearchQuery) {
  const [found, { isLoading, failure, renewalFailure, mutate }] = useAwaited(
    handle,
    (reply) => reply,
  );
  // A query that is made again the same has its reply already, or is asked for once more.
  useEffect(() => {
    if (failure ?? renewalFailure) mutate();
  }, [query]);
  return { found, isLoading };
}
