import { useState } from 'react';
import type { Course } from '#/core/records/Course';

/**
 * A course that stays the same record while it says the same. With `outlivesLoss` it also stays while
 * none is there, and so does what goes on in its page.
 */
export function useSteadyCourse<Some extends Course>(
  course: Some | null,
  outlivesLoss: boolean,
): Some | null {
  const [steady, setSteady] = useState(course);
  if ((!course && outlivesLoss) || saysTheSame(course, steady)) return steady;
  setSteady(course);
  return course;
}

/** Compares what is written: a downloaded course is put together anew. */
function saysTheSame(one: unknown, other: unknown): boolean {
  if (one === other) return true;
  if (!isRecord(one) || !isRecord(other)) return false;
  const fields = new Set([...Object.keys(one), ...Object.keys(other)]);
  return [...fields].every((field) => saysTheSame(one[field], other[field]));
}

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null;
