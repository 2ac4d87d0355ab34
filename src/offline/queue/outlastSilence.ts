import { settings } from '#/platform/settings';

const PATIENCE_MS = 8_000;
const PAUSE_MS = 3_000;

/**
 * Waits until the platform answers, whatever it says, or nobody wants the download any more. Tells whether
 * it was silent at first.
 */
export async function outlastSilence(isCancelled: () => boolean): Promise<boolean> {
  if (!settings.HEALTH_URL) return false;
  try {
    await fetch(settings.HEALTH_URL, { signal: AbortSignal.timeout(PATIENCE_MS) });
    return false;
  } catch {
    await new Promise((resolve) => setTimeout(resolve, PAUSE_MS));
    if (!isCancelled()) await outlastSilence(isCancelled);
    return true;
  }
}
