import type { LessonStep } from '#/core/records/CourseStep';
import { timeToSeconds } from '#/core/time/playerTime';

/** Where a lesson goes on, in milliseconds; one that was watched to its end starts again. */
export function getStartPosition({ info }: LessonStep, watchPercent: number): number {
  if (watchPercent >= 100) return 0;
  return watchPercent * timeToSeconds(info?.duration ?? 0) * 10;
}
