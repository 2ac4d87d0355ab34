/*
 * Checks that a slightly late position is held just under a second after the last one, while jumps
 * and faster playback pass unchanged.
 */
import { steadyTime } from './playbackSteps';

test.each([
  ['on time', 10, 10.99, 10.99],
  ['a little late', 10, 11.003, 10.999],
  ['at one and a half speed', 10, 11.485, 11.485],
  ['after a jump', 10, 300, 300],
  ['after a jump back', 10, 2, 2],
])('a position %s', (_, last, now, expected) => {
  expect(steadyTime(last, now)).toBeCloseTo(expected);
});

test('an hour of late timers loses nothing and never steps over a second', () => {
  let reported = 0;
  for (let tick = 1; tick <= 3600; tick++) {
    // Late by 20, 40 and 0 ms in turn: 1.01 is reported as 0.999, 2.02 as 1.998, and 2.97 as it
    // is, so the delay is made up.
    const next = steadyTime(reported, tick * 0.99 + (tick % 3) * 0.02);
    expect(next - reported).toBeLessThanOrEqual(1);
    reported = next;
  }
  expect(reported).toBeCloseTo(3600 * 0.99, 1);
});
