import { useEffect, useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';

interface UnsentText {
  title?: string;
  html: string;
}

/** By person and purpose, until the app ends. */
const texts = new Map<string, UnsentText>();
/** Of those that the platform has not answered yet: whether it takes them. */
const deliveries = new Map<string, Promise<boolean>>();

/**
 * Keeps a text from the moment it is sent until the platform has accepted it, which closes its editor.
 * Refused, it is there again when the editor opens for the same purpose, also after a new sign-in.
 * An editor that opens while the text is on its way waits for the answer, too: nothing is sent twice.
 */
export function useUnsentText(purpose: string, onClose: () => void) {
  const key = `${useAuth().userId} ${purpose}`;
  const [delivery, setDelivery] = useState(deliveries.get(key));
  const close = useLatestCallback(onClose);

  useEffect(() => {
    let isOpen = true;
    delivery?.then((isAccepted) => {
      if (!isOpen) return;
      if (isAccepted) close();
      else setDelivery(undefined);
    });
    return () => {
      isOpen = false;
    };
  }, [delivery, close]);

  const { run: send } = useAction((text: UnsentText, submit: () => Promise<boolean>) => {
    const answer = submit();
    const newDelivery = answer
      .catch(() => false)
      .then((isAccepted) => {
        deliveries.delete(key);
        if (isAccepted) texts.delete(key);
        return isAccepted;
      });
    texts.set(key, text);
    deliveries.set(key, newDelivery);
    setDelivery(newDelivery);
    return answer;
  });

  return {
    read: () => texts.get(key),
    /** Follows what is written on, where something is kept. Emptied, it is given up. */
    update(text: UnsentText) {
      if (!text.title && !text.html) texts.delete(key);
      else if (texts.has(key)) texts.set(key, text);
    },
    /** Also true once it has arrived: the sheet can still be pressed while it goes. */
    isOnItsWay: delivery !== undefined,
    send(text: UnsentText, submit: () => Promise<boolean>) {
      if (!delivery) send(text, submit);
    },
  };
}
