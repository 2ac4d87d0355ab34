import { AppText } from 'design-system';
import { useEffect, useState } from 'react';
import { formatStepDuration } from '#/core/product/steps';
import type { ProductCard } from '#/core/records/ProductCard';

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
  const [now, setNow] = useState(Date.now);
  const hasEnded = now >= end;

  useEffect(() => {
    if (hasEnded) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [hasEnded]);

  if (hasEnded) return null;
  return (
    <AppText variant="Body_xxsm" color="danger">
      {formatStepDuration(Math.ceil((end - now) / 1000))}
    </AppText>
  );
}
