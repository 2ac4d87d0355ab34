import { lessonsOf } from '#/core/product/lessonsOf';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { timeToSeconds } from '#/core/time/playerTime';

type WatchPercentOf = (lesson: LessonStep) => number;

/** The lesson to go on with: the first that isn't watched to its end, and the first of all after that. */
export function findLessonToContinue(
  course: Pick<Course, 'original_lessons'>,
  getWatchPercent: WatchPercentOf,
): LessonStep | undefined {
  const lessons = lessonsOf(course);
  // Nobody knows how far a constant lesson was watched: it would be offered for ever.
  const isUnfinished = (lesson: LessonStep) => !lesson.is_constant && getWatchPercent(lesson) < 100;
  return lessons.find(isUnfinished) ?? lessons[0];
}

/** Where a lesson goes on, in milliseconds; one that was watched to its end starts again. */
export function getStartPosition({ info }: LessonStep, watchPercent: number): number {
  if (watchPercent >= 100) return 0;
  return watchPercent * timeToSeconds(info?.duration ?? 0) * 10;
}
