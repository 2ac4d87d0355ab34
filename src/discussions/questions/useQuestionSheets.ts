import { type RefObject, useEffect } from 'react';
import type { PlayerHandle } from '#/player/PlayerContext';
import { usePausedPlayer } from '#/player/usePausedPlayer';
import { useSheets } from '#/widgets/sheets/useSheets';
import type { QASelection } from './posts';

export type QuestionSheet =
  { kind: 'create' } | { kind: 'reply' | 'options' | 'edit' | 'delete'; selected: QASelection };

/** The sheet that is open over the questions. A lesson waits until the last of them is closed. */
export function useQuestionSheets(playerRef?: RefObject<PlayerHandle | null>) {
  const { pausePlayer, resumePlayerIfNeeded } = usePausedPlayer(playerRef);
  const sheets = useSheets<QuestionSheet>();
  const { isInUse } = sheets;
  useEffect(() => {
    if (isInUse) pausePlayer();
    else resumePlayerIfNeeded();
  }, [isInUse]);
  return sheets;
}
