import type { ExploreSearchQuery } from '#/core/api/exploreApi';
import { toEnglishNumbers } from '#/core/digits';
import type {
  ExploreFilters,
  ExploreParams,
  ExploreProductType,
  ExploreSort,
} from '#/core/records/ExploreParams';
import type { PickerItem } from '#/widgets/sheets/DataPicker';
import { costItems, type ProductDurationKey, publishItems } from './exploreItems';

const PAGE_SIZE = 30;

interface FilterValues {
  productType: readonly ExploreProductType[];
  productDurationType: readonly ProductDurationKey[];
  productCostType: ExploreFilters['costType'];
  productPublishType: ExploreFilters['publishStatus'];
  productCertificateType: 'without' | 'with';
  /** Whether the user's own courses are left out, or the only ones. */
  productBoughtType: 'exclude' | 'include';
}

const noFilterValues: FilterValues = {
  productType: [],
  productDurationType: [],
  productCostType: 'all',
  productPublishType: 'all',
  productCertificateType: 'without',
  productBoughtType: 'exclude',
};

/** Where the value behind each kind of chip stands. */
const fieldOf = {
  product_type: 'productType',
  product_duration_type: 'productDurationType',
  cost: 'productCostType',
  publish_status: 'productPublishType',
  certificate: 'productCertificateType',
  bought_type: 'productBoughtType',
} as const satisfies Record<string, keyof FilterValues>;

export type FilterType = keyof typeof fieldOf;
export type FilterKey<Type extends FilterType> = FilterValues[(typeof fieldOf)[Type]];

/** What a picker chooses: it has no value beside its chips. */
export interface PickedFilterChip {
  type: 'category' | 'instructor';
  id: number;
  title: string;
}

/** A filter as the user sees it, and takes it back. */
export type ExploreFilterChip = { type: FilterType; title: string } | PickedFilterChip;

export interface ExploreState extends FilterValues {
  searchType: NonNullable<ExploreParams['searchType']>;
  searchTerm: string;
  sortBy: ExploreSort;
  filters: readonly ExploreFilterChip[];
  /** The query of the results on screen. It follows the choices above only when they are done. */
  apiFilter: ExploreSearchQuery;
}

/** The search that a screen asks for when it opens this one. */
export function startExplore({ sortBy, searchType, filters }: ExploreParams = {}): ExploreState {
  return withQuery({
    ...noFilterValues,
    productType: filters?.productType ?? noFilterValues.productType,
    productCostType: filters?.costType ?? noFilterValues.productCostType,
    productPublishType: filters?.publishStatus ?? noFilterValues.productPublishType,
    productCertificateType: filters?.certificateType ?? noFilterValues.productCertificateType,
    // The record may come from a link, with words of its own.
    searchType: searchType === 'landing' || searchType === 'instructor' ? searchType : 'product',
    searchTerm: filters?.instructors?.[0]?.title ?? '',
    sortBy: sortBy ?? 'most_sold',
    filters: getFilterFromPrams(filters),
  });
}

/** Types and certificates that come with the record get no chip. */
function getFilterFromPrams({
  categories = [],
  instructors = [],
  costType,
  publishStatus,
}: Partial<ExploreFilters> = {}): ExploreFilterChip[] {
  return [
    ...categories.map(({ id, name = '' }) => ({ type: 'category', id, title: name }) as const),
    ...chosenChip('cost', costItems, costType),
    ...chosenChip('publish_status', publishItems, publishStatus),
    ...instructors.map(({ id, title = '' }) => ({ type: 'instructor', id, title }) as const),
  ];
}

/** None for a key that sets no condition, or that the app has no words for. */
const chosenChip = (
  type: FilterType,
  items: readonly PickerItem<string>[],
  key: string | undefined,
): ExploreFilterChip[] =>
  items.filter(({ id }) => id === key && id !== 'all').map(({ title }) => ({ type, title }));

/** The same choices with the query that they make, at its first page. */
export const withQuery = (choices: Omit<ExploreState, 'apiFilter'>): ExploreState => ({
  ...choices,
  apiFilter: {
    page: 1,
    count: PAGE_SIZE,
    bought: choices.productBoughtType,
    cost: choices.productCostType === 'all' ? undefined : choices.productCostType,
    duration: joined(choices.productDurationType),
    publish_status: choices.productPublishType === 'all' ? undefined : choices.productPublishType,
    type: joined(choices.productType),
    term: toEnglishNumbers(choices.searchTerm),
    sort: choices.sortBy,
    category_id: joined(pickedIds(choices.filters, 'category')),
    instructor_id: joined(pickedIds(choices.filters, 'instructor')),
    certificate: choices.productCertificateType === 'with' ? 'with' : undefined,
  },
});

const joined = (values: readonly (string | number)[]) => values.join(',') || undefined;

const pickedIds = (filters: ExploreState['filters'], type: PickedFilterChip['type']) =>
  pickedChips(filters, type).map(({ id }) => id);

export const pickedChips = (filters: ExploreState['filters'], type: PickedFilterChip['type']) =>
  filters.filter((chip): chip is PickedFilterChip => chip.type === type);

/** Another page of the same query. */
export const withPage = (state: ExploreState, page: number): ExploreState => ({
  ...state,
  apiFilter: { ...state.apiFilter, page },
});

/** Sets one filter, with a chip for each title unless the key sets no condition. */
export function addFilter<Type extends FilterType>(
  state: ExploreState,
  type: Type,
  key: FilterKey<Type>,
  titles: readonly string[],
): ExploreState {
  const field = fieldOf[type];
  const chips = key === noFilterValues[field] ? [] : titles.map((title) => ({ type, title }));
  return { ...state, [field]: key, filters: replaceChips(state.filters, type, chips) };
}

/** The filters that take several values. */
export type ListFilterType = 'product_type' | 'product_duration_type';

/** Ticks or clears one value of a filter. */
export function toggleFilter<Type extends ListFilterType>(
  state: ExploreState,
  type: Type,
  item: PickerItem<FilterKey<Type>[number]>,
  isTicked: boolean,
): ExploreState {
  const keys: readonly string[] = state[fieldOf[type]];
  const titles = state.filters.filter((chip) => chip.type === type).map(({ title }) => title);
  return addFilter(
    state,
    type,
    (isTicked ? [...keys, item.id] : keys.filter((key) => key !== item.id)) as FilterKey<Type>,
    isTicked ? [...titles, item.title] : titles.filter((title) => title !== item.title),
  );
}

/** Puts what a picker chose in the place of what it had chosen before. */
export const pickFilters = (
  state: ExploreState,
  type: PickedFilterChip['type'],
  chips: readonly PickedFilterChip[],
): ExploreState => ({ ...state, filters: replaceChips(state.filters, type, chips) });

const replaceChips = (
  filters: ExploreState['filters'],
  type: ExploreFilterChip['type'],
  chips: readonly ExploreFilterChip[],
) => [...filters.filter((chip) => chip.type !== type), ...chips];

/** Takes back a picked chip alone, and any other with all of its kind. */
export function deleteFilter(state: ExploreState, deleted: ExploreFilterChip): ExploreState {
  if ('id' in deleted) {
    const isDeleted = (chip: ExploreFilterChip) =>
      'id' in chip && chip.type === deleted.type && chip.id === deleted.id;
    return { ...state, filters: state.filters.filter((chip) => !isDeleted(chip)) };
  }
  return addFilter(state, deleted.type, noFilterValues[fieldOf[deleted.type]], []);
}

/** The text, the sort and the type of results stay. */
export const deleteAllFilters = (state: ExploreState): ExploreState => ({
  ...state,
  ...noFilterValues,
  filters: [],
});
