import { useEffect, useRef } from 'react';
import { useLatestCallback } from './useLatestCallback';

/**
 * Runs the callback once so many milliseconds have passed since the last call. That asks anew for a delay
 * which may change.
 */
export function useDelayedCallback<Args extends unknown[]>(
  callback: (...args: Args) => void,
  delay: number | (() => number),
) {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const run = useLatestCallback(callback);
  useEffect(() => () => clearTimeout(timer.current), []);
  return useLatestCallback((...args: Args) => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => run(...args), typeof delay === 'number' ? delay : delay());
  });
}
