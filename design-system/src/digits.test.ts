/*
 * Pins down how numbers are grouped and how digits change between alphabets, with the inputs that
 * must come back untouched.
 */
import { ThousandSeparator, toEnglishDigits, toPersianDigits } from './digits';

// Decimal places stay ungrouped, and a string of digits is returned as it came.
test.each([
  [0, '0'],
  [999, '999'],
  [1000, '1,000'],
  [999999, '999,999'],
  [-1500, '-1,500'],
  [1234567.1234, '1,234,567.1234'],
  ['17000', '17000'],
  [undefined, undefined],
])('the number %s is written %s', (value, expected) => {
  expect(ThousandSeparator(value)).toBe(expected);
});

test('slashes may stand between the groups', () => {
  expect(ThousandSeparator(1999999, true)).toBe('1/999/999');
});

// The ٣ is an Arabic digit outside both converted ranges, so it survives either way.
test('digits change their alphabet and leave the rest alone', () => {
  expect(toPersianDigits('12:05 ٣')).toBe('۱۲:۰۵ ٣');
  expect(toEnglishDigits('۱2۳ ٣')).toBe('123 ٣');
  expect(toPersianDigits('')).toBe('');
  expect(toPersianDigits(15 as unknown as string)).toBe('۱۵');
  expect(toEnglishDigits(undefined)).toBeUndefined();
});
