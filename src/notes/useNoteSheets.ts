import { type RefObject, useState } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePausedPlayer } from '#/player/usePausedPlayer';

export type NoteSheet =
  | { kind: 'sorts' }
  /** Where the learner was when the editor opened; `time` in milliseconds. */
  | { kind: 'create'; time: number; lessonId: number | null }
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
    openCreate(lessonId: number | null) {
      // A double press finds the lesson waiting already, and must not take that for the user's wish.
      if (!sheet) pausePlayer();
      const time = playerRef?.current?.getCurrentVideoTime() ?? 0;
      setSheet({ kind: 'create', time, lessonId });
    },
    openOptions(noteId: number) {
      if (!sheet) pausePlayer();
      setSheet({ kind: 'options', noteId });
    },
    /** The options go first. */
    goOnWith(next: NoteSheet) {
      setSheet(undefined);
      openLater(next);
    },
    /**
     * A sheet tells once more when it has gone; by then another one may be open. What ends a call
     * names the sheet that began it, since the user may have opened the same kind anew.
     */
    close: useLatestCallback((kind: NoteSheet['kind'], opened = sheet) => {
      if (sheet?.kind !== kind || sheet !== opened) return;
      setSheet(undefined);
      if (kind === 'create' || kind === 'edit') resumePlayerIfNeeded();
    }),
  };
}
