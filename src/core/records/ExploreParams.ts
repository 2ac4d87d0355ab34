export type ExploreProductType = 'course' | 'podcast' | 'exam' | 'webinar';
export type ExploreSort = 'most_sold' | 'newest' | 'most_viewed' | 'relevance';

export interface ExploreFilters {
  /** Empty: every type. */
  productType: readonly ExploreProductType[];
  costType: 'all' | 'free' | 'not_free';
  publishStatus: 'all' | 'published' | 'not_published';
  certificateType?: 'without' | 'with';
  categories?: { id: number; name?: string }[];
  instructors?: { id: number; title?: string }[];
}

/** Filters that leave nothing out: what every screen that opens the search starts from. */
export const defaultFilter: ExploreFilters = {
  productType: [],
  costType: 'all',
  publishStatus: 'all',
};

/** What any screen passes when it opens the search. */
export interface ExploreParams {
  showSearch?: boolean;
  startWithSearch?: boolean;
  sortBy?: ExploreSort;
  searchType?: 'product' | 'landing' | 'instructor';
  filters?: ExploreFilters;
  openCategoryFilter?: boolean;
}

/** The page that searches among what the filters leave. */
export const searchFor = (
  filters: Partial<ExploreFilters>,
  sortBy?: ExploreSort,
): ['Explore', ExploreParams] => [
  'Explore',
  { startWithSearch: false, sortBy, filters: { ...defaultFilter, ...filters } },
];
