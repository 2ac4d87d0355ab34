import { requireNativeModule } from 'expo';

/** See `modules/sms-reader`. */
interface SmsReader {
  readMessage(): Promise<string | null>;
}

const smsReader = requireNativeModule<SmsReader>('SmsReader');

/** After five minutes without a message, or a failure, as on a phone without the service that reads. */
const PAUSE_MS = 10_000;

/**
 * Hands over the text of each message that is addressed to this app; no permission is needed for
 * those. The result ends it.
 */
export function readMessages(onMessage: (text: string) => void): () => void {
  let timer: ReturnType<typeof setTimeout>;
  let hasEnded = false;

  const readNext = async () => {
    const text = await smsReader.readMessage().catch(() => null);
    if (hasEnded) return;
    if (text) {
      readNext();
      onMessage(text);
    } else {
      timer = setTimeout(readNext, PAUSE_MS);
    }
  };
  readNext();

  return () => {
    hasEnded = true;
    clearTimeout(timer);
  };
}
