import { type RefObject, useRef } from 'react';
import type { PlayerHandle } from './PlayerContext';

/** Lets a lesson, or the countdown after it, wait while its learner writes, and go on if it ran. */
export function usePausedPlayer(playerRef?: RefObject<PlayerHandle | null>) {
  const wasRunning = useRef(false);
  return {
    pausePlayer() {
      const player = playerRef?.current;
      wasRunning.current = player?.isRunning() ?? false;
      if (wasRunning.current) player?.pause();
    },
    resumePlayerIfNeeded() {
      if (wasRunning.current) playerRef?.current?.goOn();
      wasRunning.current = false;
    },
  };
}
