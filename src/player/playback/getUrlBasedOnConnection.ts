import type { PlayerQuality } from '#/core/playerOptions';
import type { PlayerUrl } from '../PlayerContext';

const isLocal = (address: string | undefined) => !!address && !/^https?:\/\//.test(address);

/** The file to play: of the chosen quality, else of the other; offline only one on the device. */
export function getUrlBasedOnConnection(
  url: PlayerUrl | null,
  quality: PlayerQuality,
  connected: boolean,
): string | undefined {
  const { sdUrl, hdUrl } = url ?? {};
  const chosen = quality === 0 ? sdUrl : hdUrl;
  return [chosen, hdUrl, sdUrl].find((address) => (connected ? address : isLocal(address)));
}
