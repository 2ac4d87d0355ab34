import { useSyncExternalStore } from 'react';
import { getWatchPercent, subscribeToWatched } from '#/core/product/watchedLessons';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { createObservable } from '#/platform/createObservable';
import { calcCourseProgress } from './calcCourseProgress';
import { findLessonToContinue } from './findLessonToContinue';

/** Where the lesson in the player stands: a second of playing draws its one ring again. */
const playing = createObservable<{ productId: number; lessonId: number; percent: number } | null>(
  null,
);
export const followLesson = playing.set;

/** The percent of a lesson: its position while it is in the player, else what was watched of it. */
export function useLessonPercent(productId: number, lesson: LessonStep): number {
  const position = useSyncExternalStore(playing.subscribe, () => {
    const now = playing.get();
    return now?.productId === productId && now.lessonId === lesson.id ? now.percent : null;
  });
  const watched = useSyncExternalStore(subscribeToWatched, () =>
    getWatchPercent(productId, lesson),
  );
  return position ?? watched;
}

export const useCourseProgress = (course: Course): number =>
  useSyncExternalStore(subscribeToWatched, () => calcCourseProgress(course));

export const useLessonToContinue = (course: Course): LessonStep | undefined =>
  useSyncExternalStore(subscribeToWatched, () => findLessonToContinue(course));
