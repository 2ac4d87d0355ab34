import { type RefObject, useEffect } from 'react';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePausedPlayer } from '#/player/usePausedPlayer';
import { useSheets } from '#/widgets/sheets/useSheets';

/** Where the learner was when they began to write. */
export interface NotePlace {
  /** In milliseconds. */
  time: number;
  /** -1 for none. */
  lessonId: number;
}

export type NoteSheet =
  | { kind: 'sorts' }
  | { kind: 'create'; place: NotePlace }
  | { kind: 'options' | 'edit' | 'delete'; noteId: number };

/** The sheet that is open over the notes. A lesson waits while one of its notes is written. */
export function useNoteSheets(playerRef?: RefObject<PlayerHandle | null>) {
  const { pausePlayer, resumePlayerIfNeeded } = usePausedPlayer(playerRef);
  const sheets = useSheets<NoteSheet>();
  const { sheet, open } = sheets;
  const isWriting = sheet?.kind === 'create' || sheet?.kind === 'edit';
  useEffect(() => {
    if (!isWriting) resumePlayerIfNeeded();
  }, [isWriting]);

  /** A double press finds the lesson waiting already, and must not take that for the user's wish. */
  const openPaused = (opened: NoteSheet) => {
    if (!sheet) pausePlayer();
    open(opened);
  };

  return {
    ...sheets,
    openSorts: () => open({ kind: 'sorts' }),
    openCreate(lessonId: number | null) {
      const time = playerRef?.current?.getCurrentVideoTime() ?? 0;
      openPaused({ kind: 'create', place: { time, lessonId: lessonId ?? -1 } });
    },
    openOptions: (noteId: number) => openPaused({ kind: 'options', noteId }),
  };
}
