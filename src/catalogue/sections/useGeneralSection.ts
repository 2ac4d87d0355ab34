/*
 * Joins a section's tabs, its paged cards and its link to the search. The tab chosen in `segment`
 * becomes a `category_id`, by which the cards are asked for. `sortBy` and `costType` don't reach
 * that request: they go to the search, and `costType` also picks the filter on the cards that
 * came.
 */
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import type { NamedCategory } from '../categories/sectionCategories';
import {
  freeProductFilter,
  useInfiniteProductSectionCards,
} from './useInfiniteProductSectionCards';
import { useProductSection } from './useProductSection';
import { useSeeAll } from './useSeeAll';

interface GeneralSection {
  cardKey: HomeCardKey;
  sortBy: 'most_sold' | 'newest';
  costType: 'free' | 'not_free';
  categories?: readonly NamedCategory[];
}

/** One of the platform's lists, under tabs for its subjects. */
export function useGeneralSection({ cardKey, sortBy, costType, categories }: GeneralSection) {
  // `cardKey` is also the name the tab is remembered under, so sections with the same key share
  // their tab.
  const { segment, selectedCategory, categoryParams } = useProductSection(cardKey, categories);
  // Without a filter of its own, a paid list still falls back to the one that leaves packages out.
  const { list } = useInfiniteProductSectionCards(cardKey, categoryParams, {
    filter: costType === 'free' ? freeProductFilter : undefined,
  });
  const onClickSeeAll = useSeeAll({
    sortBy,
    costType,
    // The most popular courses are those of every subject.
    category: sortBy === 'newest' ? selectedCategory : undefined,
  });
  return { ...list, segment, onClickSeeAll };
}
