import { openUrl } from '#/platform/openUrl';
import { DOUBLE_PRESS } from './doublePress';

let latest = { url: '', at: 0 };

/** Hands an address to the system; for the second press of a hasty finger not once more. */
export async function openOutside(url: string): Promise<void> {
  const now = Date.now();
  if (url === latest.url && now - latest.at < DOUBLE_PRESS) return;
  latest = { url, at: now };
  await openUrl(url);
}
