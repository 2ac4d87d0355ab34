/*
 * Checks that the query is cut off first and that an overlong, absent or escaped extension gives
 * the fallback.
 */
import { getFileExtension } from './getFileExtension';

test.each([
  ['https://a.ir/lesson.mp4?from=1.5', 'mp4'],
  ['https://a.ir/video.WEBM', 'WEBM'],
  ['https://a.ir/file.download', 'other'],
  ['https://a.ir/ab', 'other'],
  ['https://a.ir/x.a%2Fb', 'other'],
])('the extension of %s', (address, extension) => {
  expect(getFileExtension(address, 'other')).toBe(extension);
});
