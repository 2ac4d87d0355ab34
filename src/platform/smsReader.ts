import { addListener, getOtp } from 'react-native-otp-verify';

/** After a failure, as on a phone without the service that reads. */
const PAUSE_MS = 10_000;

/**
 * Hands over the text of each message that is addressed to this app; no permission is needed for
 * those. The result ends it.
 */
export function readMessages(onMessage: (text: string) => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let hasEnded = false;

  // One start is good for one message, or for the word that none came in five minutes.
  const start = () =>
    getOtp().catch(() => {
      if (!hasEnded) timer = setTimeout(start, PAUSE_MS);
    });
  const subscription = addListener((text) => {
    start();
    onMessage(text);
  });
  start();

  return () => {
    hasEnded = true;
    clearTimeout(timer);
    subscription.remove();
  };
}
