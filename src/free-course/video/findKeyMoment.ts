import type { KeyMoment } from '#/core/records/FreeLesson';

/**
 * The place of the key moment that plays at a time, in seconds. None before the first one, nor where
 * one ends and the next begins: the moment that was marked before stays.
 */
export function findKeyMoment(moments: readonly KeyMoment[], time: number): number | undefined {
  const starts = moments.map(({ start_seconds = 0 }) => start_seconds);
  const last = starts.length - 1;
  if (time >= (starts[last] ?? Number.POSITIVE_INFINITY)) return last;
  const place = starts.findLastIndex(
    (start, index) => start < time && time < (starts[index + 1] ?? 0),
  );
  return place < 0 ? undefined : place;
}
