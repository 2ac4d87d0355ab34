import { AppText } from 'design-system';
import { useState } from 'react';
import { formatStepDuration } from '#/core/product/steps';
import type { ProductCard } from '#/core/records/ProductCard';
import { useSecondsLeft } from '#/core/time/useSecondsLeft';

/** When the offers end: a record tells only how long it had left when it came. */
const ends = new WeakMap<ProductCard, number>();

function endOf(course: ProductCard): number {
  const end = ends.get(course) ?? Date.now() + (Number(course.deadline) || 0) * 1000;
  ends.set(course, end);
  return end;
}

/** The time left of a course's offer. In a recycled card it needs the course's id as its key. */
export function Countdown({ course }: { course: ProductCard }) {
  const [end] = useState(() => endOf(course));
  const secondsLeft = useSecondsLeft(end);
  if (secondsLeft === 0) return null;
  return (
    <AppText variant="Body_xxsm" color="danger">
      {formatStepDuration(secondsLeft)}
    </AppText>
  );
}
