import { useState } from 'react';
import { unstable_serialize } from 'swr';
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
  // A downloaded course is put together anew: what is written in it counts.
  const saysTheSame = unstable_serialize(course) === unstable_serialize(steady);
  if ((!course && outlivesLoss) || saysTheSame) return steady;
  setSteady(course);
  return course;
}
