import { type RefObject, useState } from 'react';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePausedPlayer } from '#/player/usePausedPlayer';
import type { QASelection } from './posts';

export type QuestionSheet =
  | { kind: 'create' }
  | {
      kind: 'reply' | 'options' | 'edit' | 'delete';
      selected: QASelection;
      /** An option was chosen: the options go, and this comes. */
      next?: 'edit' | 'delete';
    };

const HAND_OVER_MS = 50;

/** The sheet that is open over the questions. A lesson waits until the last of them is closed. */
export function useQuestionSheets(playerRef?: RefObject<PlayerHandle | null>) {
  const { pausePlayer, resumePlayerIfNeeded } = usePausedPlayer(playerRef);
  const [sheet, setSheet] = useState<QuestionSheet>();
  const openLater = useDelayedCallback(setSheet, HAND_OVER_MS);

  return {
    sheet,
    open(opened: QuestionSheet) {
      // A double press finds the lesson waiting already, and must not take that for the user's wish.
      if (!sheet) pausePlayer();
      setSheet(opened);
    },
    chooseOption(next: 'edit' | 'delete') {
      if (sheet?.kind === 'options') setSheet({ ...sheet, next });
    },
    /**
     * A sheet tells once more when it has gone; by then another one may be open. What ends a call
     * names the sheet that began it, since the user may have opened the same kind anew.
     */
    close: useLatestCallback((kind: QuestionSheet['kind'], opened = sheet) => {
      if (sheet?.kind !== kind || sheet !== opened) return;
      if (sheet.kind === 'options' && sheet.next) {
        return openLater({ kind: sheet.next, selected: sheet.selected });
      }
      setSheet(undefined);
      resumePlayerIfNeeded();
    }),
  };
}
