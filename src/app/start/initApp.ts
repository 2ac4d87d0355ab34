import { initClarity } from '#/platform/analytics';
import { initSentry } from '#/platform/crashReport';
import { watchNetwork } from '#/platform/network';

/** What must stand before the first screen is drawn. */
export async function initApp({ enabled = true } = {}) {
  if (!enabled) return;
  try {
    await initSentry();
    initClarity();
  } finally {
    // An app without reports still has to know whether it is online.
    await watchNetwork();
  }
}
