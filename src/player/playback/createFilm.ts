import { createObservable } from '#/platform/createObservable';
import type { VideoSource } from '#/platform/video';
import type { PlaybackState } from '../PlayerContext';

/** What is known of the film in the player. Times are in milliseconds. */
export interface Film {
  state: PlaybackState;
  /** What was asked for, and how it comes. Null before the first play, and where none can be had. */
  file: { source: VideoSource; stream: Stream } | null;
  pos: number;
  /** 0 until it is known. */
  duration: number;
}

type Stream = 'waiting' | 'ready' | 'failed';

/**
 * Several events may come between two drawings, as when a late film arrives: each finds the film as the
 * last one has left it.
 */
export function createFilm() {
  const { get, set, subscribe } = createObservable<Film>({
    state: 'idle',
    file: null,
    pos: 0,
    duration: 0,
  });
  const change = (next: Partial<Film>) => set({ ...get(), ...next });
  return {
    get,
    subscribe,
    change,
    /** A word about a file that is no longer wanted changes nothing. */
    setStream(stream: Stream) {
      const { file } = get();
      if (file) change({ file: { ...file, stream } });
    },
  };
}
