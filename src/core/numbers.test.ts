/*
 * Checks that Persian and Arabic digits both become Latin ones while other characters stay, and
 * that numbers outside 0 to 100 get a refusal in words.
 */
import { convertToPersianDigitName } from './convertToPersianDigitName';
import { toEnglishNumbers, toPersianNumbers } from './digits';

test('digits of every keyboard', () => {
  expect(toEnglishNumbers('۰۹١٢ 34')).toBe('0912 34');
  expect(toPersianNumbers('12:05 الف')).toBe('۱۲:۰۵ الف');
});

test.each([
  [0, 'صفر'],
  [15, 'پانزده'],
  [40, 'چهل'],
  [99, 'نود و نه'],
  [100, 'صد'],
  [101, 'عدد وارد شده معتبر نیست'],
  [-1, 'عدد وارد شده معتبر نیست'],
])('%d in words', (n, expected) => {
  expect(convertToPersianDigitName(n)).toBe(expected);
});
