import { type RefObject, useEffect } from 'react';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePausedPlayer } from '#/player/usePausedPlayer';
import { useSheets } from '#/widgets/sheets/useSheets';

export type NoteSheet =
  | { kind: 'sorts' }
  /** Where the learner was when the editor opened; `time` in milliseconds. */
  | { kind: 'create'; time: number; lessonId: number | null }
  | { kind: 'options' | 'edit' | 'delete'; noteId: number };

/** The sheet that is open over the notes. A lesson waits while one of its notes is written. */
export function useNoteSheets(playerRef?: RefObject<PlayerHandle | null>) {
  const { pausePlayer, resumePlayerIfNeeded } = usePausedPlayer(playerRef);
  const { sheet, open, close, goOnWith } = useSheets<NoteSheet>();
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
    sheet,
    close,
    goOnWith,
    openSorts: () => open({ kind: 'sorts' }),
    openCreate(lessonId: number | null) {
      const time = playerRef?.current?.getCurrentVideoTime() ?? 0;
      openPaused({ kind: 'create', time, lessonId });
    },
    openOptions: (noteId: number) => openPaused({ kind: 'options', noteId }),
  };
}
