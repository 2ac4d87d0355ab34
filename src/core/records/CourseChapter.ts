/*
 * Groups an owned course's steps under a name; both may be absent.
 */
import type { CourseStep } from './CourseStep';

export interface CourseChapter {
  name?: string;
  steps?: CourseStep[];
}
