import type { PlayerQuality } from '#/core/playerOptions';
import type { PlayerUrl } from '../PlayerContext';

const isLocal = (address: string | undefined) => !!address && !/^https?:\/\//.test(address);

/**
 * The file to play: one on the device, unless the viewer wishes the quality for this very video; else of
 * that quality or, without one, of the other.
 */
export function getUrlBasedOnConnection(
  url: PlayerUrl | null,
  quality: PlayerQuality,
  connected: boolean,
  isWish = false,
): string | undefined {
  const { sdUrl, hdUrl } = url ?? {};
  const addresses = [quality === 0 ? sdUrl : hdUrl, hdUrl, sdUrl];
  const file = addresses.find(isLocal);
  return connected && (isWish || !file) ? addresses.find(Boolean) : file;
}
