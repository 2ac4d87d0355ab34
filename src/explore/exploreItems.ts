/*
 * Holds the options of the search's pickers, each an id with its words. The ids are also what
 * exploreState works with: it builds the query from them and finds the chip titles for a record's
 * cost and publish status here.
 */
import type { ExploreFilters, ExploreProductType, ExploreSort } from '#/core/records/ExploreParams';
import { t } from '#/texts/t';
import type { PickerItem } from '#/widgets/sheets/DataPicker';

/**
 * The order counts: sortItemsOther takes the first two.
 */
export const sortItems: PickerItem<ExploreSort>[] = [
  { id: 'most_sold', title: t('explore.popular') },
  { id: 'newest', title: t('explore.newest') },
  { id: 'most_viewed', title: t('explore.moreView') },
  { id: 'relevance', title: t('explore.relevance') },
];
/** For results other than courses. */
export const sortItemsOther = sortItems.slice(0, 2);

/**
 * 'all' sets no condition: withQuery leaves the cost out, and chosenChip makes no chip for it.
 */
export const costItems: PickerItem<ExploreFilters['costType']>[] = [
  { id: 'all', title: t('explore.all') },
  { id: 'free', title: t('explore.free') },
  { id: 'not_free', title: t('explore.nonFree') },
];

export const publishItems: PickerItem<ExploreFilters['publishStatus']>[] = [
  { id: 'all', title: t('explore.all') },
  { id: 'published', title: t('explore.published') },
  { id: 'not_published', title: t('explore.unPublished') },
];

/**
 * A record may name a type not offered here, such as 'webinar'; it still goes into the query.
 */
export const productTypeItems: PickerItem<ExploreProductType>[] = [
  { id: 'course', title: t('explore.course') },
  { id: 'podcast', title: t('explore.podcast') },
  { id: 'exam', title: t('explore.exam') },
];

/**
 * `as const` keeps the ids as literals, from which ProductDurationKey is made, and `satisfies`
 * still checks each entry's shape.
 */
export const productDurationItems = [
  { id: 'less_than_one_hour', title: t('explore.lessThanOneHour') },
  { id: 'one_hour_to_three_hours', title: t('explore.oneHourToThreeHours') },
  { id: 'three_hours_to_five_hours', title: t('explore.threeHoursToFiveHours') },
  { id: 'more_than_five_hours', title: t('explore.moreThanFiveHours') },
] as const satisfies readonly PickerItem<string>[];
export type ProductDurationKey = (typeof productDurationItems)[number]['id'];
