/*
 * Checks the order of asking too: "Android 13 (Linux)" names two kinds, and android wins.
 */
import { deviceKindOf } from './deviceKind';

test.each([
  ['Safari - iPadOS, an iOS device', 'ipad'],
  ['Mobile - Android 13 (Linux)', 'android'],
  ['Chrome - Windows 11', 'windows'],
  ['Firefox', 'unknown'],
  [undefined, 'unknown'],
])('%s is shown as %s', (info, kind) => {
  expect(deviceKindOf(info)).toBe(kind);
});
