import { t } from '#/texts/t';
import type { NamedCategory } from '../categories/sectionCategories';
import { ALL_KEY } from './segment';
import { usePersistentCategoryKey } from './usePersistentCategoryKey';

export interface ParentCategories {
  persistKey: string;
  /** What the tabs are parts of; without it "all" stands for every course. */
  parent?: NamedCategory;
  /** Narrows the cards also while the platform's tree lacks the parent. */
  parentId?: number;
  subcategories: readonly NamedCategory[];
}

/** The tabs of a section, and what the chosen one narrows its cards and the search to. */
export function useProductSectionParentCategories({
  persistKey,
  parent,
  parentId,
  subcategories,
}: ParentCategories) {
  const [value, onChange] = usePersistentCategoryKey(persistKey);
  const isAll = value === ALL_KEY;

  return {
    segment: {
      items: [
        { key: ALL_KEY, label: t('common.all') },
        ...subcategories.map(({ id, name = '' }) => ({ key: String(id), label: name })),
      ],
      value,
      onChange,
    },
    selectedExploreCategory: isAll ? parent : subcategories.find(({ id }) => String(id) === value),
    categoryParams: { category_id: isAll ? (parentId ?? parent?.id) : Number(value) },
  };
}
