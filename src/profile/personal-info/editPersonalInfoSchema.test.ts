/*
 * Checks the name rules field by field: each row gives a field, a text and the end of the expected
 * error key, or `undefined` where the text is accepted.
 */
import { editPersonalInfoSchema, type PersonalInfo } from './editPersonalInfoSchema';

const EMPTY: PersonalInfo = {
  first_name: '',
  last_name: '',
  first_name_en: '',
  last_name_en: '',
  gender: '',
  national_code: '',
};

// An English name may stay empty, but once begun it has a minimum: 'Al' is too short and 'Ali' is
// enough.
test.each<[keyof PersonalInfo, string, string | undefined]>([
  ['first_name', '', 'nameMinLength'],
  ['first_name', '   ', undefined],
  ['last_name', 'نو', 'familyMinLength'],
  ['first_name_en', '', undefined],
  ['first_name_en', 'Ali', undefined],
  ['first_name_en', 'Al', 'nameEnMinLength'],
  ['first_name_en', 'ع', 'nameEnOnlyEnglish'],
  ['last_name_en', 'Ahmadi-2', 'familyEnOnlyEnglish'],
])('%s "%s"', (name, text, expected) => {
  // `expected &&` lets `undefined` through as it is, instead of building the key
  // 'errors.undefined'.
  expect(editPersonalInfoSchema[name]?.(text, EMPTY)).toBe(expected && `errors.${expected}`);
});
