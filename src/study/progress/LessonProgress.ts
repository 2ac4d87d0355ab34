import { createContext, use, useSyncExternalStore } from 'react';
import { lessonsOf } from '#/core/product/lessonsOf';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { createObservable } from '#/platform/createObservable';
import { calcCourseProgress } from './calcCourseProgress';
import { findLessonToContinue } from './findLessonToContinue';
import { hasEnded } from './lessonEnds';

const FINISHED = 100;

interface Watched {
  /** The lesson in the player, and where it stands. */
  playing?: { id: number; percent: number };
  /** What was watched of the lessons, by id. */
  percents: ReadonlyMap<number, number>;
}

/** How far lessons are watched, told only to what shows it: a second of playing draws one ring again. */
export function createLessonProgress() {
  const { get, set, subscribe } = createObservable<Watched>({ percents: new Map() });
  return {
    subscribe,
    getWatchPercent: ({ id, watch_percent = 0 }: LessonStep) =>
      get().percents.get(id) ?? watch_percent,
    /** Undefined for a lesson that isn't in the player. */
    getPosition: (id: number) => (get().playing?.id === id ? get().playing?.percent : undefined),
    /** Follows the lesson in the player. */
    updateProgress: (id: number, percent: number) => set({ ...get(), playing: { id, percent } }),
    /** The course's own record may learn of it later. */
    finishLesson: (id: number) =>
      set({ ...get(), percents: new Map(get().percents).set(id, FINISHED) }),
    clearPlayer: () => set({ percents: get().percents }),
    /** Takes over what a course says now. */
    readCourse(course: Course) {
      const { id: productId } = course.product;
      const percents = lessonsOf(course).map(
        ({ id, watch_percent = 0 }) =>
          [id, hasEnded(productId, id) ? FINISHED : watch_percent] as const,
      );
      set({ ...get(), percents: new Map(percents) });
    },
  };
}

export const LessonProgressContext = createContext(createLessonProgress());

/** The percent of a lesson: its position while it is in the player, else what was watched of it. */
export function useLessonPercent(lesson: LessonStep): number {
  const { subscribe, getPosition, getWatchPercent } = use(LessonProgressContext);
  return useSyncExternalStore(subscribe, () => getPosition(lesson.id) ?? getWatchPercent(lesson));
}

export function useCourseProgress(course: Course): number {
  const { subscribe, getWatchPercent } = use(LessonProgressContext);
  return useSyncExternalStore(subscribe, () => calcCourseProgress(course, getWatchPercent));
}

export function useLessonToContinue(course: Course): LessonStep | undefined {
  const { subscribe, getWatchPercent } = use(LessonProgressContext);
  return useSyncExternalStore(subscribe, () => findLessonToContinue(course, getWatchPercent));
}
