/*
 * Pins the signed distance round the circle and the neighbour offsets on both sides of each width
 * limit.
 */
import { distanceOf, neighbourOffset } from './carousel';

test.each([
  ['the next page', 1, 0, 4, 1],
  ['the last page, which stands before the first', 3, 0, 4, -1],
  ['a page after many rounds', 1, 12.5, 4, 0.5],
  ['the only page', 0, 0, 1, 0],
])('the distance of %s', (_, page, progress, pageCount, expected) => {
  // After many rounds: 1 - 12.5 = -11.5, and adding three rounds of 4 gives 0.5.
  expect(distanceOf(page, progress, pageCount)).toBe(expected);
});

test.each([
  [359, 44],
  [360, 50],
  [379, 50],
  [380, 58],
  [409, 58],
  [410, 66],
])('the neighbours on a screen %i wide', (width, offset) => {
  expect(neighbourOffset(width)).toBe(offset);
});
