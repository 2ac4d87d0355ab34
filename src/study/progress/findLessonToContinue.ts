import { lessonsOf } from '#/core/product/lessonsOf';
import { getWatchPercent } from '#/core/product/watchedLessons';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';

/** The lesson to go on with: the first that isn't watched to its end, and the first of all after that. */
export function findLessonToContinue(course: Course): LessonStep | undefined {
  const lessons = lessonsOf(course);
  // Nobody knows how far a constant lesson was watched: it would be offered for ever.
  const isUnfinished = (lesson: LessonStep) =>
    !lesson.is_constant && getWatchPercent(course.product.id, lesson) < 100;
  return lessons.find(isUnfinished) ?? lessons[0];
}
