import { NEWEST_CATEGORIES } from '../categories/sectionCategories';
import { useProductSectionParentCategories } from './useProductSectionParentCategories';

/** The tabs of a section that shows every course, or one category's. */
export const useProductSection = (persistKey: string, categories = NEWEST_CATEGORIES) =>
  useProductSectionParentCategories({ persistKey, subcategories: categories });
