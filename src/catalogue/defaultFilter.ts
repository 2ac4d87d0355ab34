import type { ExploreFilters } from '#/core/records/ExploreParams';

/** The search without any condition. Whoever opens the search spreads it and sets fields of its own. */
export const defaultFilter: Readonly<ExploreFilters> = {
  productType: [],
  costType: 'all',
  publishStatus: 'all',
};
