import { useEffect } from 'react';
import { exploreApi } from '#/core/api/exploreApi';
import { usePagedRequest } from '#/core/requests/usePagedRequest';
import { useExplore } from '../ExploreScreenContext';

/**
 * What was found for the current query. The courses are searched for whatever is shown: whoever comes
 * back to them finds them there.
 */
export function useExploreResults() {
  const { searchType, apiFilter, handlePageChanged } = useExplore();
  const query = { page: apiFilter.page, limit: apiFilter.count, apiFilter };
  const products = usePagedRequest(query, exploreApi.productSearchV2(apiFilter), handlePageChanged);
  const landings = usePagedRequest(
    query,
    searchType === 'landing' ? exploreApi.landingSearchV2(apiFilter) : null,
    handlePageChanged,
  );
  const instructors = usePagedRequest(
    query,
    searchType === 'instructor' ? exploreApi.instructorSearchV2(apiFilter) : null,
    handlePageChanged,
  );

  const shown = { product: products, landing: landings, instructor: instructors }[searchType];
  // Whoever searches for the same again wants another try.
  useEffect(() => {
    if (shown.request.failure) shown.request.reload();
  }, [apiFilter]);

  return {
    products: products.reply?.products ?? [],
    landings: landings.reply?.landings ?? [],
    instructors: instructors.reply?.instructors ?? [],
    request: {
      ...shown.request,
      isLoading: [products, landings, instructors].some(
        ({ isPageLoading, request }) => isPageLoading || request.isLoading,
      ),
    },
    pager: shown.pager,
    /** What the shown page was searched for with. */
    query: shown.shownQuery.apiFilter,
    totalCount: shown.totalCount,
  };
}
