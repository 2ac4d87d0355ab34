import type { NamedCategory } from '../categories/sectionCategories';
import { useCategorySegment } from './useCategorySegment';

interface ParentCategories {
  persistKey: string;
  parent: NamedCategory;
  subcategories: readonly NamedCategory[];
}

/** The tabs of a section that shows one category, or one of its parts. */
export function useProductSectionParentCategories({
  persistKey,
  parent,
  subcategories,
}: ParentCategories) {
  const { segment, chosenId, chosenCategory } = useCategorySegment(persistKey, subcategories);
  return {
    segment,
    /** What the search is opened with. */
    selectedExploreCategory: chosenCategory ?? parent,
    categoryParams: { category_id: chosenId ?? parent.id },
  };
}
