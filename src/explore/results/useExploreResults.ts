import { useEffect } from 'react';
import { useRequest } from '#/core/requests/useRequest';
import { exploreApi } from '../exploreApi';
import type { ExploreState } from '../exploreState';

/**
 * What was found for the current query. The courses are searched for whatever is shown: whoever comes
 * back to them finds them there.
 */
export function useExploreResults({
  searchType,
  apiFilter,
}: Pick<ExploreState, 'searchType' | 'apiFilter'>) {
  const products = useRequest(exploreApi.productSearchV2(apiFilter));
  const landings = useRequest(
    searchType === 'landing' ? exploreApi.landingSearchV2(apiFilter) : null,
  );
  const instructors = useRequest(
    searchType === 'instructor' ? exploreApi.instructorSearchV2(apiFilter) : null,
  );

  const shown = { product: products, landing: landings, instructor: instructors }[searchType];
  // A query that is made again the same has its reply already, or is asked for once more.
  useEffect(() => {
    if (shown.error) shown.mutate();
  }, [apiFilter]);

  const { total_pages = 0, total_items = 0 } = shown.data?.pagination ?? {};
  return {
    products: products.data?.products ?? [],
    landings: landings.data?.landings ?? [],
    instructors: instructors.data?.instructors ?? [],
    // While a failed search is tried again, its empty state stays.
    isLoading: [products, landings, instructors].some((one) => one.isLoading && !one.error),
    totalPages: total_pages,
    totalCount: total_items,
  };
}
