import { use, useEffect, useRef } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import type { LessonStep } from '#/core/records/CourseStep';
import { LessonProgressContext } from '../progress/LessonProgress';
import { keepLessonEnd, reportLessonEnds, type WatchTime } from '../progress/lessonEnds';

/** Seconds of watching between two reports. */
const REPORT_AFTER = 30;

/**
 * Tells the platform where a lesson stands, after each half minute that was really watched and at its
 * end. Whoever jumps ahead or plays faster is counted at the end alone.
 */
export function useWatchTime(
  productId: number,
  lesson: LessonStep,
  onWatch: (lessonId: number, percent: number) => void,
) {
  const { updateProgress, finishLesson } = use(LessonProgressContext);
  const lastTime = useRef(0);
  const watched = useRef(0);
  const report = useRef<{ lessonId: number; cancel: () => void }>(undefined);

  useEffect(() => {
    lastTime.current = 0;
    watched.current = 0;
  }, [lesson.id]);

  const describe = (time: number, duration: number): WatchTime => ({
    duration: Math.round(duration),
    time: Math.round(time),
    lesson_id: String(lesson.id),
    product_id: String(productId),
  });

  /** The newer report of a lesson says all that the older one does. */
  function cancelReport() {
    watched.current = 0;
    if (report.current?.lessonId === lesson.id) report.current.cancel();
  }

  async function send(time: number, duration: number) {
    cancelReport();
    const request = courseApi.updateWatchTime(describe(time, duration));
    report.current = { lessonId: lesson.id, cancel: request.cancel };
    try {
      await request.fetchInBackground();
      noteOwnCourseChange(productId);
      onWatch(lesson.id, toPercent(time, duration));
    } catch {
      // The next report makes up for it.
    }
  }

  return {
    /** Takes the position once a second; both in seconds. */
    onProgress(time: number, duration: number) {
      const step = time - lastTime.current;
      lastTime.current = time;
      if (duration > 0) updateProgress(lesson.id, toPercent(time, duration));
      if (lesson.is_constant) return;
      if (step > 0 && step <= 1) watched.current += step;
      if (duration > 0 && watched.current >= REPORT_AFTER) send(time, duration);
    },
    onEnd(time: number, duration: number) {
      lastTime.current = time;
      if (lesson.is_constant) return;
      cancelReport();
      keepLessonEnd(describe(time, duration));
      reportLessonEnds();
      finishLesson(lesson.id);
      onWatch(lesson.id, 100);
    },
  };
}

const toPercent = (time: number, duration: number) =>
  Math.min(100, Math.max(0, Math.round((time / duration) * 100)));
