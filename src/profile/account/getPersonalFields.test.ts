import { getPersonalFields } from './getPersonalFields';

test('a nought in place of a gender or a national code is none', () => {
  const fields = getPersonalFields({ gender: 0, national_code: 0 }, [{ id: '1', title: 'مرد' }]);
  expect(fields.map(({ value }) => value).join('')).toBe('');
});
