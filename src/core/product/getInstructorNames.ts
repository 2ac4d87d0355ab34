import { getFullName } from '#/core/getFullName';
import type { Instructor } from '#/core/records/Instructor';

/** Everybody who teaches a course; '' when nobody is named. */
export const getInstructorNames = ({ instructors = [] }: { instructors?: Instructor[] }) =>
  instructors.map(getFullName).filter(Boolean).join('، ');
