import { type Transfer, transfer } from '#/platform/transfer';

/** How long a transfer may bring nothing. */
const PATIENCE_S = 30;

/** Ends a transfer that brings nothing any more. */
export async function transferInTime({
  signal,
  onProgress,
  ...order
}: Transfer & { signal: AbortSignal }) {
  const silence = new AbortController();
  let seconds = 0;
  // One by one: a phone's clocks stand still while it sleeps, and a longer one would ring on waking.
  const clock = setInterval(() => {
    seconds += 1;
    if (seconds === PATIENCE_S) silence.abort();
  }, 1_000);
  try {
    await transfer({
      ...order,
      signal: AbortSignal.any([signal, silence.signal]),
      onProgress(...progress) {
        seconds = 0;
        onProgress?.(...progress);
      },
    });
  } finally {
    clearInterval(clock);
  }
}
