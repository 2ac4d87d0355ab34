import type { EducationEntry } from '#/core/records/UserProfile';

const FIELDS = ['degree', 'field', 'name', 'start_date', 'end_date'] as const;

/**
 * Where an entry stands, or -1. Entries have no ids, and two may be about the same field of study;
 * that alone decides only when the entry has changed since it was shown.
 */
export function findEntry(entries: readonly EducationEntry[], entry: EducationEntry): number {
  const place = entries.findIndex((other) => FIELDS.every((name) => other[name] === entry[name]));
  return place < 0 ? entries.findIndex(({ field }) => field === entry.field) : place;
}
