import type { PlayerQuality } from '#/core/playerOptions';
import type { PlayerUrl } from '../PlayerContext';

const isLocal = (address: string | undefined) => !!address && !/^https?:\/\//.test(address);

/** What can be played now: the chosen quality, or offline whichever file is on the device. */
export function getUrlBasedOnConnection(
  url: PlayerUrl | null,
  quality: PlayerQuality,
  connected: boolean,
): string | undefined {
  const { sdUrl, hdUrl } = url ?? {};
  const chosen = quality === 0 ? sdUrl : hdUrl;
  return (connected ? chosen : [chosen, hdUrl, sdUrl].find(isLocal)) || undefined;
}
