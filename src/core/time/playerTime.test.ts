/*
 * Checks that the video's length, not the position, decides whether hours count.
 */
import { msToHMS, timeToSeconds } from './playerTime';

const MINUTE = 60_000;

test.each([
  [30 * MINUTE, 65_000, '01 : 05', '00:01:05'],
  [Number.NaN, Number.NaN, '00 : 00', '00:00:00'],
  [120 * MINUTE, 3_725_999, '01 : 02 : 05', '01:02:05'],
])('in a video of %d ms, the position %d', (total, current, shown, padded) => {
  expect(msToHMS(total, current)).toBe(shown);
  expect(msToHMS(total, current, true)).toBe(padded);
});

// Two parts are hours and minutes: '1:30' is 3600 + 30 × 60 = 5400.
test.each([
  ['1:30', 5400],
  ['0:01:30', 90],
  ['75', 75],
  [75, 75],
  ['', 0],
])('timeToSeconds of %p', (time, expected) => {
  expect(timeToSeconds(time)).toBe(expected);
});
