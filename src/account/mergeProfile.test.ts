/*
 * Checks what is sent to the server when a stored profile is merged with changes. A stored profile
 * first loses its nulls through `withoutNulls`, then is merged and passed through JSON, so the
 * expectations describe the request's text, where undefined fields are gone.
 */
import { withoutNulls } from '#/core/http/withoutNulls';
import type { ProfileUser } from '#/core/records/UserProfile';
import { mergeProfile, type ProfileChanges } from './mergeProfile';

/**
 * Holds the awkward cases together: nulls, a numeric national code, interests as keys of an
 * object, and studies with an end, a null end, an empty end and none.
 */
const STORED = {
  first_name: 'سارا',
  last_name: null,
  gender: 2,
  city_id: null,
  province_id: 8,
  national_code: 12345678,
  interests: { 12: null, 3: null },
  education: [
    { degree: '4', field: '1', name: 'تهران', start_date: '1394/7/1', end_date: '1398/4/1' },
    { degree: '5', field: '0', name: null, start_date: '1398/7/1', end_date: null },
    { field: '2', end_date: '' },
    { field: '3' },
  ],
};

/** What goes out for a profile as it came. */
const merge = (stored: object, changes: ProfileChanges = {}) =>
  JSON.parse(JSON.stringify(mergeProfile(withoutNulls({ ...stored }) as ProfileUser, changes)));

// The null `city_id` is left out while the null `last_name` goes back as null. Interests become
// numbers in ascending order, and `continue` is 1 wherever the end is null, empty or missing.
test('an update without changes sends back what the profile has, and nothing else', () => {
  expect(merge(STORED)).toEqual({
    first_name: 'سارا',
    last_name: null,
    gender: 2,
    province_id: 8,
    national_code: '12345678',
    interests: [3, 12],
    education: [
      { degree: '4', field: '1', name: 'تهران', start: '1394/7/1', end: '1398/4/1', continue: 0 },
      { degree: '5', field: '0', name: null, start: '1398/7/1', end: null, continue: 1 },
      { field: '2', end: '', continue: 1 },
      { field: '3', continue: 1 },
    ],
    zip_code: null,
  });
});

// Null falls through `??` to the stored value, while an empty text or list doesn't, and so clears.
test.each<[string, ProfileChanges, object]>([
  [
    'a new value replaces the stored one as it is',
    { first_name: ' مینا' },
    { first_name: ' مینا' },
  ],
  ['null keeps the stored value', { first_name: null }, { first_name: 'سارا' }],
  ['an empty text clears', { first_name: '' }, { first_name: '' }],
  ['an empty list clears', { interests: [], education: [] }, { interests: [], education: [] }],
])('%s', (_, changes, expected) => {
  expect(merge(STORED, changes)).toMatchObject(expected);
});

// Three places with null in the middle leave two entries.
test('studies that come by their places are a list, too', () => {
  const [first, , last] = STORED.education;
  expect(merge({ education: { 0: first, 1: null, 2: last } }).education).toHaveLength(2);
});

test('a profile without interests and studies sends an empty list of studies only', () => {
  expect(merge({})).toEqual({ education: [], zip_code: null });
});
