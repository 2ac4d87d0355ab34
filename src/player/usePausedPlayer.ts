import { type RefObject, useRef } from 'react';
import type { PlayerHandle } from './PlayerContext';

/** Lets a lesson wait while its learner writes, and go on if it was playing. */
export function usePausedPlayer(playerRef?: RefObject<PlayerHandle | null>) {
  const wasPlaying = useRef(false);
  return {
    pausePlayer() {
      const player = playerRef?.current;
      wasPlaying.current = player?.isPlaying() ?? false;
      if (wasPlaying.current) player?.pause();
    },
    resumePlayerIfNeeded() {
      if (wasPlaying.current) playerRef?.current?.play();
      wasPlaying.current = false;
    },
  };
}
