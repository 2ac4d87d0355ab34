import { type RefObject, useState } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePausedPlayer } from '#/player/usePausedPlayer';

export type NoteSheet =
  | { kind: 'sorts' }
  /** `time` is the player's position in milliseconds when the editor opened. */
  | { kind: 'create'; time: number }
  | { kind: 'options' | 'edit' | 'delete'; noteId: number };

/** How long a sheet takes to go. */
const HAND_OVER_MS = 400;

/** The sheet that is open over the notes. A lesson waits while one of its notes is written. */
export function useNoteSheets(playerRef?: RefObject<PlayerHandle | null>) {
  const { pausePlayer, resumePlayerIfNeeded } = usePausedPlayer(playerRef);
  const [sheet, setSheet] = useState<NoteSheet>();
  const openLater = useDelayedCallback(setSheet, HAND_OVER_MS);

  return {
    sheet,
    openSorts: () => setSheet({ kind: 'sorts' }),
    openCreate() {
      pausePlayer();
      setSheet({ kind: 'create', time: playerRef?.current?.getCurrentVideoTime() ?? 0 });
    },
    openOptions(noteId: number) {
      pausePlayer();
      setSheet({ kind: 'options', noteId });
    },
    /** The options go first. */
    goOnWith(next: NoteSheet) {
      setSheet(undefined);
      openLater(next);
    },
    /** A sheet tells once more when it has gone; by then another one may be open. */
    close: useLatestCallback((kind: NoteSheet['kind']) => {
      if (sheet?.kind !== kind) return;
      setSheet(undefined);
      if (kind === 'create' || kind === 'edit') resumePlayerIfNeeded();
    }),
  };
}
