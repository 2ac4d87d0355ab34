import { lessonsOf } from '#/core/product/lessonsOf';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';

/** The percent of a course that was watched: the mean of its lessons, each as long as the others. */
export function calcCourseProgress(
  course: Pick<Course, 'original_lessons'>,
  getWatchPercent: (lesson: LessonStep) => number = ({ watch_percent = 0 }) => watch_percent,
): number {
  const percents = lessonsOf(course).map(getWatchPercent);
  const total = percents.reduce((sum, percent) => sum + percent, 0);
  return percents.length ? Math.round(total / percents.length) : 0;
}
