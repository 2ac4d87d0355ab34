import { useEffect, useState } from 'react';
import { useOwnerId } from '#/core/auth/useOwnerId';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { FailureReport } from '#/platform/crashReport';
import { fillUp } from './fillUp';
import { unsentKeyOf, unsentTexts } from './unsentTexts';

interface UnsentTextOptions {
  /** The platform has accepted it, whoever sent it from here or from an earlier editor. */
  onArrived: () => void;
  report?: () => FailureReport;
}

/**
 * Keeps what is written from the first change until the platform has accepted it, or its writer has
 * emptied it or closed its editor. Whatever else takes the editor away, even the end of the app, the
 * same person finds it in the next one for the same purpose.
 * An editor that opens while the text is on its way waits for the answer, too: nothing is sent twice.
 */
export function useUnsentText<Text extends object>(
  purpose: string,
  empty: Text,
  { onArrived, report }: UnsentTextOptions,
) {
  const key = unsentKeyOf(useOwnerId(), purpose);
  const [start] = useState(() => fillUp(unsentTexts.read(key), empty));
  const [answer, setAnswer] = useState(() => unsentTexts.readAnswer(key));
  const finish = useLatestCallback(onArrived);

  useEffect(() => {
    let isOpen = true;
    answer?.then((isAccepted) => {
      if (!isOpen) return;
      setAnswer(undefined);
      if (isAccepted) finish();
    });
    return () => {
      isOpen = false;
    };
  }, [answer, finish]);

  const { run } = useAction(
    (text: Partial<Text>, submit: (call: AbortSignal) => Promise<boolean>) => {
      const call = new AbortController();
      const work = submit(call.signal);
      setAnswer(unsentTexts.send(key, text, work, call));
      return work;
    },
    { report },
  );

  return {
    /** What was left here, or else what there is to begin with. */
    start,
    keep: (text: Partial<Text> | undefined) => unsentTexts.write(key, text),
    giveUp: () => unsentTexts.giveUp(key),
    isOnItsWay: answer !== undefined,
    /** `submit` tells whether the platform took it; a failure is told to the user. Given up, it is called off. */
    send(...delivery: Parameters<typeof run>) {
      if (!answer) run(...delivery);
    },
  };
}
