import { NEWEST_CATEGORIES } from '../categories/sectionCategories';
import { useCategorySegment } from './useCategorySegment';

/** The tabs of a section that shows every course, or one category's. */
export function useProductSection(persistKey: string, categories = NEWEST_CATEGORIES) {
  const { segment, chosenCategory } = useCategorySegment(persistKey, categories);
  return {
    segment,
    selectedCategory: chosenCategory,
    categoryParams: { category_id: chosenCategory?.id },
  };
}
