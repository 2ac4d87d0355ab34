/*
 * Checks how a choice becomes a query, and whether that query counts as narrowed.
 */
import { EVERY_COURSE, isNarrowed, toQuery } from './courseSearch';

// Each row holds a name, the choice, the fields it changes in the query, and whether it narrows.
// An order alone doesn't.
test.each([
  ['all courses', {}, {}, false],
  ['a word', { text: 'وب' }, { search: 'وب' }, true],
  ['a category', { categoryId: '12' }, { category_id: 12 }, true],
  ['free ones', { filterKey: 'free' }, { type: 'free' }, true],
  ['an order', { sortKey: 'watchPercentAsc' }, { sort: 'watchPercent', direction: 'asc' }, false],
] as const)('looks for %s', (_, choice, expected, narrows) => {
  const query = toQuery({ ...EVERY_COURSE, ...choice }, 'all');
  const everything = { page: 1, limit: 20, sort: 'study', direction: 'desc', type: 'all' };
  // `toEqual` passes over undefined fields, so an unset `search` or `category_id` needs no
  // mention.
  expect(query).toEqual({ ...everything, ...expected });
  expect(isNarrowed(query)).toBe(narrows);
});

test('an organisation’s courses are of no other type', () => {
  const query = toQuery({ ...EVERY_COURSE, filterKey: 'free' }, 'organization');
  expect(query.type).toBe('organization');
  // The 'free' filter is dropped in this mode, so it can't narrow either.
  expect(isNarrowed(query)).toBe(false);
});
