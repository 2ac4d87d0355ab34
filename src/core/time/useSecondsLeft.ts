import { useEffect, useState } from 'react';

/** The whole seconds left until a moment in milliseconds; its owner is redrawn with each one. */
export function useSecondsLeft(end: number): number {
  const [now, setNow] = useState(Date.now);
  const secondsLeft = Math.max(0, Math.ceil((end - now) / 1000));
  const hasEnded = secondsLeft === 0;

  useEffect(() => {
    if (hasEnded) return;
    const timer = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(timer);
  }, [hasEnded]);

  return secondsLeft;
}
