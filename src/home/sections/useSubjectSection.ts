import type { NamedCategory } from '#/catalogue/categories/sectionCategories';
import type { Segment } from '#/catalogue/sections/segment';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';

interface ChosenPart {
  segment: Segment;
  categoryParams: { category_id: number };
  /** What the search is opened with. */
  selectedExploreCategory?: NamedCategory;
}

/** The most popular courses of one subject, under tabs for its parts. */
export function useSubjectSection({
  segment,
  categoryParams,
  selectedExploreCategory,
}: ChosenPart) {
  const { list } = useInfiniteProductSectionCards('mostRateProductMonetary', categoryParams);
  const onClickSeeAll = useSeeAll({
    sortBy: 'most_sold',
    costType: 'not_free',
    category: selectedExploreCategory,
  });
  return { ...list, segment, onClickSeeAll };
}
