import { useEffect, useState } from 'react';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import type { FailureReport } from '#/platform/crashReport';
import { unsentKeyOf, unsentTexts } from './unsentTexts';
import { useWriter } from './useWriter';

interface Delivery {
  text: object;
  /** Whether the platform takes it. */
  answer: Promise<boolean>;
}

/** Those that the platform has not answered yet. */
const deliveries = new Map<string, Delivery>();

interface UnsentTextOptions<Text> {
  /** The platform has accepted the text, whoever sent it from here or from an earlier editor. */
  onArrived: (text: Text) => void;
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
    delivery?.answer.then((isAccepted) => {
      if (!isOpen) return;
      if (isAccepted) finish(delivery.text as Text);
      else setDelivery(undefined);
    });
    return () => {
      isOpen = false;
    };
  }, [delivery, finish]);

  const { run } = useAction(
    (text: Text, submit: () => Promise<boolean>) => {
      const work = submit();
      const answer = work
        .catch(() => false)
        .then((isAccepted) => {
          deliveries.delete(key);
          // What was written on meanwhile is the next text.
          if (isAccepted && isSame(unsentTexts.read(key), text)) unsentTexts.forget(key);
          return isAccepted;
        });
      unsentTexts.keep(key, text, true);
      deliveries.set(key, { text, answer });
      setDelivery(deliveries.get(key));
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

const isSame = (one: object | undefined, other: object) =>
  JSON.stringify(one) === JSON.stringify(other);

const isBlank = (text: object) => Object.values(text).every((part) => part?.length === 0);
