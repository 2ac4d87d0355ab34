import { t } from '#/texts/t';
import type { CategoryChip } from './CategoryFilterChips';

/** The chip that narrows nothing. */
export const ALL_CATEGORIES = 'all';

/** A chip for each of the categories, in their order, after the one for all. */
export function toCategoryChips(
  categories: readonly { id: number; name?: string }[],
): CategoryChip[] {
  const labels = new Map([[ALL_CATEGORIES, t('common.all')]]);
  for (const { id, name } of categories) {
    if (name && !labels.has(String(id))) labels.set(String(id), name);
  }
  return [...labels].map(([id, label]) => ({ id, label }));
}
