import { useEffect, useState } from 'react';
import type { Film } from './createFilm';

/** Why nothing plays. What is slow still comes. */
export type Trouble = 'offline' | 'failed' | 'slow';

/** How long the viewer looks at a spinner before a word is said. */
const PATIENCE = 20_000;

interface Reach {
  hasVideo: boolean;
  /** There is no connection, and no file on the device. */
  isCutOff: boolean;
}

export function useTrouble({ state, file }: Film, { hasVideo, isCutOff }: Reach): Trouble | null {
  const [isLate, setIsLate] = useState(false);
  const isAwaited = state === 'play' && file?.stream === 'waiting';

  useEffect(() => {
    if (!isAwaited) return;
    const timer = setTimeout(() => setIsLate(true), PATIENCE);
    return () => {
      clearTimeout(timer);
      setIsLate(false);
    };
  }, [isAwaited, file?.source]);

  if (state === 'idle') return null;
  if (isCutOff && file?.stream !== 'ready') return 'offline';
  if (file?.stream === 'failed' || !hasVideo) return 'failed';
  return isAwaited && isLate ? 'slow' : null;
}
