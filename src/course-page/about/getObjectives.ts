import { plainTextOf } from '#/core/html/plainTextOf';
import type { Product } from '#/core/records/Product';

const UNFINISHED_TAG = /<[^>]*$/;

/** What a course teaches, as plain texts in their order. */
export function getObjectives(klo: Product['klo']): string[] {
  if (!Array.isArray(klo)) return [];
  return [...klo]
    .sort((one, other) => (one.priority ?? 0) - (other.priority ?? 0))
    .map(({ objective = '' }) => plainTextOf(objective.replace(UNFINISHED_TAG, '')))
    .filter(Boolean);
}
