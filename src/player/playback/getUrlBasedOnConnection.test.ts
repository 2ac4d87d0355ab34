/*
 * Runs one table of cases through getUrlBasedOnConnection, each row giving the arguments and the
 * address expected.
 */
import type { PlayerQuality } from '#/core/playerOptions';
import type { PlayerUrl } from '../PlayerContext';
import { getUrlBasedOnConnection } from './getUrlBasedOnConnection';

const remote = { sdUrl: 'https://a.ir/480.mp4', hdUrl: 'http://a.ir/720.mp4' };
/**
 * One local file has a scheme and the other is a bare path; both count as local because neither
 * starts with http or https.
 */
const sdFile = 'file:///lessons/480.mp4';
const hdFile = '/lessons/720.mp4';

type Case = [
  string,
  PlayerUrl | null,
  PlayerQuality,
  boolean,
  string | undefined,
  isWish?: boolean,
];

// A downloaded file wins even over the quality asked for: with quality 0 and only the high one on
// the device, hdFile is expected. The same row with a wish expects remote.sdUrl. Offline a remote
// address is never expected.
test.each<Case>([
  ['online, the low quality', remote, 0, true, remote.sdUrl],
  ['online, the high quality', remote, 1, true, remote.hdUrl],
  ['online, a downloaded file', { ...remote, hdUrl: hdFile }, 1, true, hdFile],
  ['online, a file of the other quality', { ...remote, hdUrl: hdFile }, 0, true, hdFile],
  ['online, the quality wished', { ...remote, hdUrl: hdFile }, 0, true, remote.sdUrl, true],
  ['online, only the other quality', { sdUrl: '', hdUrl: remote.hdUrl }, 0, true, remote.hdUrl],
  ['online, no address at all', { sdUrl: '' }, 0, true, undefined],
  ['offline, nothing downloaded', remote, 1, false, undefined],
  ['offline, the other quality downloaded', { ...remote, hdUrl: hdFile }, 0, false, hdFile],
  ['offline, only the low quality downloaded', { ...remote, sdUrl: sdFile }, 1, false, sdFile],
  ['offline, both downloaded', { sdUrl: sdFile, hdUrl: hdFile }, 0, false, sdFile],
  ['nothing to play', null, 1, true, undefined],
])('%s', (_, url, quality, connected, expected, isWish = false) => {
  expect(getUrlBasedOnConnection(url, quality, connected, isWish)).toBe(expected);
});
