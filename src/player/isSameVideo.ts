/*
 * Compares videos by both addresses alone; two nulls are the same.
 */
import type { PlayerUrl } from './PlayerContext';

export const isSameVideo = (one: PlayerUrl | null, other: PlayerUrl | null) =>
  one?.sdUrl === other?.sdUrl && one?.hdUrl === other?.hdUrl;
