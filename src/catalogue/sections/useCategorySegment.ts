import { t } from '#/texts/t';
import type { NamedCategory } from '../categories/sectionCategories';
import { ALL_KEY, type Segment } from './segment';
import { usePersistentCategoryKey } from './usePersistentCategoryKey';

/** A tab for all, and one for each category. The chosen one may stand in the list no more. */
export function useCategorySegment(persistKey: string, categories: readonly NamedCategory[]) {
  const [value, onChange] = usePersistentCategoryKey(persistKey);
  const segment: Segment = {
    items: [
      { key: ALL_KEY, label: t('common.all') },
      ...categories.map(({ id, name = '' }) => ({ key: String(id), label: name })),
    ],
    value,
    onChange,
  };
  return {
    segment,
    /** None while all are shown. */
    chosenId: value === ALL_KEY ? undefined : Number(value),
    chosenCategory: categories.find(({ id }) => String(id) === value),
  };
}
