import { createContext, type RefObject } from 'react';
import type { PlayerHandle } from '#/player/PlayerContext';

/** What opens only to those who have watched the video. */
export type WatcherRight = 'comment' | 'files';

interface FreeCourseContextValue {
  /** The user owns the course, or is registered for it since the video was played. */
  videoPlayed: boolean;
  /** Tells a signed-in user that the video comes first. */
  askToWatch: (right: WatcherRight) => void;
  /** Waits while a comment is written. */
  playerRef?: RefObject<PlayerHandle | null>;
}

/** What the blocks of a free course's page need of the page. */
export const FreeCourseContext = createContext<FreeCourseContextValue>({
  videoPlayed: false,
  askToWatch: () => {},
});
