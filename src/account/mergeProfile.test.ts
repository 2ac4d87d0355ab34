import type { ProfileUser } from '#/core/records/UserProfile';
import { mergeProfile, type ProfileChanges } from './mergeProfile';

const STORED: ProfileUser = {
  first_name: 'سارا',
  gender: 2,
  province_id: 8,
  national_code: 12345678,
  interests: { 12: 'پایتون', 3: 'زبان' },
  education: [
    { degree: '4', field: '1', name: 'تهران', start_date: '1394/7/1', end_date: '1398/4/1' },
    { degree: '5', field: '0', name: 'شریف', start_date: '1398/7/1', end_date: '' },
  ],
};

test('an update without changes sends the whole profile back', () => {
  expect(mergeProfile(STORED, {})).toEqual({
    first_name: 'سارا',
    last_name: null,
    first_name_en: null,
    last_name_en: null,
    mobile: null,
    email: null,
    gender: 2,
    birthday: null,
    address: null,
    province_id: 8,
    national_code: '12345678',
    interests: [3, 12],
    education: [
      { degree: '4', field: '1', name: 'تهران', start: '1394/7/1', end: '1398/4/1', continue: 0 },
      { degree: '5', field: '0', name: 'شریف', start: '1398/7/1', end: '', continue: 1 },
    ],
    zip_code: null,
  });
});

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
  expect(mergeProfile(STORED, changes)).toMatchObject(expected);
});

test('a profile without interests and studies sends an empty list of studies only', () => {
  const { interests, education } = mergeProfile({}, {});
  expect({ interests, education }).toEqual({ education: [] });
});
