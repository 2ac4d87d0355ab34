/*
 * Checks which pages a selector lists by writing them as one string, for the default of five
 * visible pages and for seven.
 */
import { pageItems } from './pageItems';

const listed = (...position: Parameters<typeof pageItems>) =>
  pageItems(...position)
    .map((item) => (typeof item === 'number' ? item : '…'))
    .join(' ');

// Ten pages give a window of 3, half of it 1: page 3 lists 2 to 4 and leaves a gap at the right.
test.each([
  [5, [1, 3, 5], '1 2 3 4 5'],
  [6, [1, 2], '1 2 3 … 6'],
  [6, [3], '1 2 3 4 … 6'],
  [6, [4, 5, 6], '1 … 3 4 5 6'],
  [7, [4], '1 … 3 4 5 … 7'],
  [10, [0, 1, 2], '1 2 3 … 10'],
  [10, [3], '1 2 3 4 … 10'],
  [10, [4], '1 … 3 4 5 … 10'],
  [10, [7], '1 … 6 7 8 … 10'],
  [10, [8, 9, 10], '1 … 7 8 9 10'],
])('%i pages, on page %j', (totalPages, currentPages, expected) => {
  for (const page of currentPages) expect(listed(page, totalPages)).toBe(expected);
});

test.each([
  [[1, 2, 3], '1 2 3 4 5 … 12'],
  [[4], '1 2 3 4 5 6 … 12'],
  [[6], '1 … 4 5 6 7 8 … 12'],
  [[9, 10, 11, 12], '1 … 7 8 9 10 11 12'],
])('a wider selector, on page %j of 12', (currentPages, expected) => {
  for (const page of currentPages) expect(listed(page, 12, 7)).toBe(expected);
});
