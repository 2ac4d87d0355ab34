/*
 * Checks both fill rules star by star, just below and at a half point, and for a score above the
 * last star.
 */
import { halfFill, wholeFill } from './starFill';

const STARS = [1, 2, 3, 4, 5];

test.each([
  [0, [0, 0, 0, 0, 0], [0, 0, 0, 0, 0]],
  [3.4, [1, 1, 1, 0, 0], [1, 1, 1, 0, 0]],
  [3.5, [1, 1, 1, 0.5, 0], [1, 1, 1, 0, 0]],
  [9, [1, 1, 1, 1, 1], [1, 1, 1, 1, 1]],
])('a score of %d fills the stars by halves or whole', (score, halves, wholes) => {
  expect(STARS.map((star) => halfFill(score, star))).toEqual(halves);
  expect(STARS.map((star) => wholeFill(score, star))).toEqual(wholes);
});
