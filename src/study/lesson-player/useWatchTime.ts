import { useEffect, useRef } from 'react';
import { reportWatchTime, toWatchPercent } from '#/core/product/watchedLessons';
import type { LessonStep } from '#/core/records/CourseStep';
import { followLesson } from '../progress/lessonProgress';

/** Seconds of watching between two reports. */
const REPORT_AFTER = 30;

/**
 * Tells where a lesson stands, after each half minute that was really watched and at its end. Whoever
 * jumps ahead or plays faster is counted at the end alone.
 */
export function useWatchTime(productId: number, lesson: LessonStep) {
  const lastTime = useRef(0);
  const watched = useRef(0);

  useEffect(() => {
    lastTime.current = 0;
    watched.current = 0;
    return () => followLesson(null);
  }, [lesson.id]);

  function follow(time: number, duration: number) {
    lastTime.current = time;
    if (duration <= 0) return;
    followLesson({ productId, lessonId: lesson.id, percent: toWatchPercent({ time, duration }) });
  }

  function report(time: number, duration: number) {
    watched.current = 0;
    reportWatchTime({
      duration: Math.round(duration),
      time: Math.round(time),
      lesson_id: String(lesson.id),
      product_id: String(productId),
    });
  }

  return {
    /** Takes the position once a second; both in seconds. */
    onProgress(time: number, duration: number) {
      const step = time - lastTime.current;
      follow(time, duration);
      if (lesson.is_constant) return;
      if (step > 0 && step <= 1) watched.current += step;
      if (duration > 0 && watched.current >= REPORT_AFTER) report(time, duration);
    },
    onEnd(time: number, duration: number) {
      follow(time, duration);
      if (!lesson.is_constant) report(time, duration);
    },
  };
}
