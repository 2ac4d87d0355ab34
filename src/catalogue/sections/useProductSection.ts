import { NEWEST_CATEGORIES } from '../categories/sectionCategories';
import { useProductSectionParentCategories } from './useProductSectionParentCategories';

/** The tabs of a section that shows every course, or one category's: that one is then selected. */
export function useProductSection(persistKey: string, categories = NEWEST_CATEGORIES) {
  const { selectedExploreCategory: selectedCategory, ...section } =
    useProductSectionParentCategories({ persistKey, subcategories: categories });
  return { ...section, selectedCategory };
}
