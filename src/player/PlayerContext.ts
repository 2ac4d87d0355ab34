import { createContext, type RefObject } from 'react';
import type { Course } from '#/core/records/Course';

/** The two files of one video: addresses, or the path of a downloaded one. */
export interface PlayerUrl {
  /** 480p. */
  sdUrl?: string;
  /** 720p. */
  hdUrl?: string;
}

export type PlaybackState = 'idle' | 'play' | 'pause' | 'end';

/** Drives a player from outside, through the `ref` of `Player`. */
export interface PlayerHandle {
  /** Milliseconds. */
  getCurrentVideoTime(): number;
  getCurrentState(): PlaybackState;
  isPlaying(): boolean;
  /** Whether it plays, or counts down to the next step. */
  isRunning(): boolean;
  play(): void;
  /** Ends the countdown, too. */
  pause(): void;
  /** Goes on with what `pause` has ended. */
  goOn(): void;
  seek(seconds: number): void;
}

/** What a screen hands to the player that it shows. */
export interface PlayerContextValue {
  /**
   * What to play. A new record starts at `startFrom`, even when it holds the same addresses, so keep
   * it in a state.
   */
  url: PlayerUrl | null;
  /** Milliseconds. */
  startFrom?: number;
  /** Whether a new `url` plays at once; without it, it does so in place of one that was paused. */
  autoPlay?: boolean;
  /** Address of the subtitle file. */
  subtitle?: string;
  course?: Course | null;
  /** The player covers the screen and turns with the phone; the host hides what would shine through. */
  fullScreen: boolean;
  setFullScreen: (fullScreen: boolean) => void;
  /** For those parts of the screen that pause or resume the video. */
  playerRef?: RefObject<PlayerHandle | null>;
}

export const PlayerContext = createContext<PlayerContextValue>({
  url: null,
  fullScreen: false,
  setFullScreen: () => {},
});
