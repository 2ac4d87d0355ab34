import type { NamedCategory } from '../categories/sectionCategories';
import { ALL_KEY, createSegmentItems, type Segment } from './segment';
import { usePersistentCategoryKey } from './usePersistentCategoryKey';

interface ParentCategories {
  persistKey: string;
  parent: NamedCategory;
  subcategories: readonly NamedCategory[];
}

interface ChosenSubcategory {
  segment: Segment;
  /** What the search is opened with; the parent while all are shown. */
  selectedExploreCategory: NamedCategory;
  categoryParams: { category_id: number };
}

/** The tabs of a section that shows one category, or one of its parts. */
export function useProductSectionParentCategories({
  persistKey,
  parent,
  subcategories,
}: ParentCategories): ChosenSubcategory {
  const [value, onChange] = usePersistentCategoryKey(persistKey);

  return {
    segment: { items: createSegmentItems(subcategories), value, onChange },
    selectedExploreCategory: subcategories.find(({ id }) => String(id) === value) ?? parent,
    categoryParams: { category_id: value === ALL_KEY ? parent.id : Number(value) },
  };
}
