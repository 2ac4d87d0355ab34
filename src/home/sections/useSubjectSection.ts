import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import {
  type ParentCategories,
  useProductSectionParentCategories,
} from '#/catalogue/sections/useProductSectionParentCategories';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';

/** The most popular courses of one subject, under tabs for its parts. */
export function useSubjectSection(subject: ParentCategories) {
  const { segment, selectedExploreCategory, categoryParams } =
    useProductSectionParentCategories(subject);
  const { list } = useInfiniteProductSectionCards('mostRateProductMonetary', categoryParams);
  const onClickSeeAll = useSeeAll({
    sortBy: 'most_sold',
    costType: 'not_free',
    category: selectedExploreCategory,
  });
  return { ...list, segment, onClickSeeAll };
}
