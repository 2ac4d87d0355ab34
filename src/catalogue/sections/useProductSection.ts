import { type NamedCategory, NEWEST_CATEGORIES } from '../categories/sectionCategories';
import { createSegmentItems, type Segment } from './segment';
import { usePersistentCategoryKey } from './usePersistentCategoryKey';

interface ChosenCategory {
  segment: Segment;
  /** None while all are shown. */
  selectedCategory: NamedCategory | undefined;
  categoryParams: { category_id?: number };
}

/** The tabs of a section that shows every course, or one category's. */
export function useProductSection(
  persistKey: string,
  categories: readonly NamedCategory[] = NEWEST_CATEGORIES,
): ChosenCategory {
  const [value, onChange] = usePersistentCategoryKey(persistKey);
  const selectedCategory = categories.find(({ id }) => String(id) === value);

  return {
    segment: { items: createSegmentItems(categories), value, onChange },
    selectedCategory,
    categoryParams: selectedCategory ? { category_id: selectedCategory.id } : {},
  };
}
