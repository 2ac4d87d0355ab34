import { useEffect, useState } from 'react';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { FailureReport } from '#/platform/crashReport';
import { unsentKeyOf, unsentTexts } from './unsentTexts';
import { useWriter } from './useWriter';

/** Whether the platform takes the texts that it has not answered yet. */
const deliveries = new Map<string, Promise<boolean>>();

interface UnsentTextOptions<Text> {
  /**
   * The platform has accepted the text, whoever sent it from here or from an earlier editor. `next` was
   * written on meanwhile.
   */
  onArrived: (next?: Text) => void;
  report?: (text: Text) => FailureReport;
}

/**
 * Keeps what is written from the first change until the platform has accepted it, or its writer has
 * emptied it or closed its editor. Whatever else takes the editor away, even the end of the app, the
 * same person finds it in the next one for the same purpose.
 * An editor that opens while the text is on its way waits for the answer, too: nothing is sent twice.
 */
export function useUnsentText<Text extends object>(
  purpose: string,
  { onArrived, report }: UnsentTextOptions<Text>,
) {
  const key = unsentKeyOf(useWriter().id, purpose);
  const [start] = useState(() => unsentTexts.read<Text>(key));
  const [delivery, setDelivery] = useState(() => deliveries.get(key));
  const finish = useLatestCallback(onArrived);

  useEffect(() => {
    let isOpen = true;
    delivery?.then((isAccepted) => {
      if (!isOpen) return;
      if (isAccepted) finish(unsentTexts.read(key));
      else setDelivery(undefined);
    });
    return () => {
      isOpen = false;
    };
  }, [delivery, finish, key]);

  const { run } = useAction(
    (text: Text, submit: () => Promise<boolean>) => {
      const work = submit();
      const answer = work
        .catch(() => false)
        .then((isAccepted) => {
          deliveries.delete(key);
          if (isAccepted) forgetSent(key, text);
          return isAccepted;
        });
      unsentTexts.keep(key, text, true);
      deliveries.set(key, answer);
      setDelivery(answer);
      return work;
    },
    { report },
  );

  return {
    /** What was left here. */
    start,
    /** Emptied, it is given up. */
    keep(text?: Text) {
      if (text && !isBlank(text)) unsentTexts.keep(key, text);
      else unsentTexts.forget(key);
      // After an answer, the next text has begun.
      setDelivery(deliveries.get(key));
    },
    forget: () => unsentTexts.forget(key),
    /** Also true once it has arrived: an editor can still be pressed while it goes. */
    isOnItsWay: delivery !== undefined,
    /** `submit` tells whether the platform took it; a failure is told to the user. */
    send(text: Text, submit: () => Promise<boolean>) {
      if (!delivery) run(text, submit);
    },
  };
}

/** What was written on meanwhile is the next text; whatever went as it still stands is no part of it. */
function forgetSent(key: string, sent: object) {
  const sentParts = new Map(Object.entries(sent));
  const parts = Object.entries(unsentTexts.read(key) ?? {}).map(([name, part]) => {
    const hasGone = JSON.stringify(part) === JSON.stringify(sentParts.get(name));
    return [name, hasGone ? part.slice(0, 0) : part];
  });
  const next = Object.fromEntries(parts);
  if (isBlank(next)) unsentTexts.forget(key);
  else unsentTexts.keep(key, next, false);
}

const isBlank = (text: object) => Object.values(text).every((part) => part?.length === 0);
