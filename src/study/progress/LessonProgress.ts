import { createContext, use, useSyncExternalStore } from 'react';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { createObservable } from '#/platform/createObservable';
import { calcCourseProgress } from './calcCourseProgress';

interface Watched {
  /** The lesson in the player, and where it stands. */
  playing?: { id: number; percent: number };
  /** What was watched since the course came, in percent by lesson. */
  raised: Readonly<Record<number, number>>;
}

export type LessonProgress = ReturnType<typeof createLessonProgress>;

/** How far lessons are watched, told only to what shows it: a second of playing draws one ring again. */
export function createLessonProgress() {
  const { get, set, subscribe } = createObservable<Watched>({ raised: {} });
  const getRaised = (id: number) => get().raised[id] ?? 0;
  return {
    subscribe,
    /** What was watched of a lesson; watching its beginning again takes nothing away. */
    getWatchPercent: ({ id, watch_percent = 0 }: LessonStep) =>
      Math.max(watch_percent, getRaised(id)),
    getPosition: (id: number) => (get().playing?.id === id ? get().playing?.percent : undefined),
    /** Follows the lesson in the player. */
    updateProgress: (id: number, percent: number) => set({ ...get(), playing: { id, percent } }),
    clearPlayer: () => set({ raised: get().raised }),
    raiseWatchPercent: (id: number, percent: number) =>
      set({ ...get(), raised: { ...get().raised, [id]: Math.max(percent, getRaised(id)) } }),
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
