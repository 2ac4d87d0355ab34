/** Seconds between two reports of a video's position. A little short, so that late timers catch up. */
export const PROGRESS_INTERVAL = 0.99;

const LATEST = 1.1;

/**
 * The position to report after the last one. Watched time counts in steps of at most a second, and a
 * timer that fires a few milliseconds late must not cost the learner that second.
 */
export function steadyTime(last: number, now: number): number {
  const step = now - last;
  return step >= 1 && step < LATEST ? last + 0.999 : now;
}
