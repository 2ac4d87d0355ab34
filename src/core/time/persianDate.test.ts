/*
 * Checks how Jalali, Gregorian, worded and zoned texts are read, and how the moments are written
 * in Persian digits.
 */
import { formatPersianDateTime, persianDate, persianShortDate, showTime } from './persianDate';
import { readDate } from './readDate';

// A Gregorian year beside a Persian month is tried minus 622, then minus 621: for 2023, 15 فروردین
// 1401 falls in 2022, so 1402 is taken.
test.each([
  ['1402/01/15', '۱۵ فروردین ۱۴۰۲'],
  ['۱۴۰۲/۰۱/۱۵', '۱۵ فروردین ۱۴۰۲'],
  ['15 فروردین 1402', '۱۵ فروردین ۱۴۰۲'],
  ['30 اسفند 1402', ''],
  ['15 فروردین 2023', '۱۵ فروردین ۱۴۰۲'],
  ['11 دی 2020', '۱۱ دی ۱۳۹۸'],
  ['2024-03-20 10:00:00', '۱ فروردین ۱۴۰۳'],
  ['2024/03/19', '۲۹ اسفند ۱۴۰۲'],
  ['2024-02-30', ''],
  [Number.NaN, ''],
  ['', ''],
  [null, ''],
  ['9999-12-31 23:59:59', ''],
  ['به زودی', ''],
])('persianDate of %p', (value, expected) => {
  expect(persianDate(value)).toBe(expected);
});

test('0 is the first moment of 1970', () => {
  // The day is left out because it depends on the local zone: west of Greenwich it is still 1969.
  expect(persianDate(0)).toContain('دی ۱۳۴۸');
});

test('the other forms of a moment', () => {
  const moment = '2024-03-20 09:05:00';
  expect(persianShortDate(moment)).toBe('۱۴۰۳/۰۱/۰۱');
  expect(showTime(moment)).toBe(' ۰۹:۰۵');
  expect(formatPersianDateTime(moment)).toBe('۱ فروردین ۱۴۰۳  ۰۹:۰۵');
  // A text that is no date only has its digits changed.
  expect(formatPersianDateTime('2 روز پیش')).toBe('۲ روز پیش');
});

test.each([
  ['2024-03-20T10:00:00.123456Z', '2024-03-20T10:00:00Z'],
  ['2024-03-20T10:00:00+03:30', '2024-03-20T06:30:00Z'],
  ['1403-01-01T10:00:00-0100', '2024-03-20T11:00:00Z'],
])('%s keeps its time zone', (text, expected) => {
  expect(readDate(text)).toEqual(new Date(expected));
});
