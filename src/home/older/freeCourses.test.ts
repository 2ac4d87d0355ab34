/*
 * Checks the order, the limit and the handling of repeated and uneven lists in interleave, by ids
 * alone.
 */
import { aCard } from '#/catalogue/cards/aCard';
import { interleave } from './freeCourses';

const cards = (...ids: number[]) => ids.map((id) => aCard({ id }));

// In the third row the repeated 1 uses up the second place and is dropped; 2 and 3 follow.
test.each([
  ['in turn, the most-rated first', [1, 2, 3], [4, 5, 6], [1, 4, 2, 5, 3, 6]],
  [
    'ten at the most',
    [1, 2, 3, 4, 5, 6],
    [11, 12, 13, 14, 15, 16],
    [1, 11, 2, 12, 3, 13, 4, 14, 5, 15],
  ],
  ['a course of both lists once', [1, 2], [1, 3], [1, 2, 3]],
  ['a shorter list loses its turns', [1], [4, 5], [1, 4, 5]],
])('free courses stand %s', (_, mostRated, newest, expected) => {
  expect(interleave(cards(...mostRated), cards(...newest)).map(({ id }) => id)).toEqual(expected);
});
