import { lessonsOf } from '#/core/product/lessonsOf';
import { getWatchPercent } from '#/core/product/watchedLessons';
import type { Course } from '#/core/records/Course';

/** The percent of a course that was watched: the mean of its lessons, each as long as the others. */
export function calcCourseProgress(course: Course): number {
  const percents = lessonsOf(course).map((lesson) => getWatchPercent(course.product.id, lesson));
  const total = percents.reduce((sum, percent) => sum + percent, 0);
  return percents.length ? Math.round(total / percents.length) : 0;
}
