import { useEffect } from 'react';
import { storage } from '#/core/storage';

const MINUTE = 60_000;
/** Enough use to know the app; a run that begins beyond it no longer counts. */
const COUNTED_MINUTES = 20;

/** Counts the minutes of use, which the review prompt asks for. */
export function useApp() {
  useEffect(() => {
    if (storage.getUsageTime() >= COUNTED_MINUTES) return;
    const timer = setInterval(() => storage.setUsageTime(), MINUTE);
    return () => clearInterval(timer);
  }, []);
}
