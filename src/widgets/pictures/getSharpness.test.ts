/*
 * Checks the decoding factor on three screens: both phones reach the cap of 3, while the tablet
 * gets √(25,000,000 / 1,024,000) / 2 ≈ 2.47.
 */
import { getSharpness } from './getSharpness';

test.each([
  ['a cheap phone', { width: 360, height: 800, scale: 2 }, 3],
  ['a phone of 1080 pixels', { width: 412, height: 915, scale: 2.625 }, 3],
  ['a large tablet, which could draw no more', { width: 800, height: 1280, scale: 2 }, 2.47],
])('a zoomed picture is sharp on %s', (_, screen, times) => {
  expect(getSharpness({ ...screen, fontScale: 1 })).toBeCloseTo(times, 2);
});
