import { findEntry } from './findEntry';
import { days, isBefore, readParts, writeMonth } from './jalaliDates';

test.each([
  ['the same one', { field: '1', name: 'شریف' }, 1],
  ['one that was changed meanwhile', { field: '1', name: 'تبریز' }, 0],
  ['one that is gone', { field: '7', name: 'شریف' }, -1],
])('of two entries about one field of study, %s', (_, entry, place) => {
  const entries = [
    { field: '1', name: 'تهران' },
    { field: '1', name: 'شریف' },
  ];
  expect(findEntry(entries, entry)).toBe(place);
});

test.each([
  ['1402/07/1', 'مهر 1402'],
  ['1402/7/1', 'مهر 1402'],
  ['1402/13/1', ''],
  ['', ''],
  [undefined, ''],
])('the month of "%s"', (date, expected) => {
  expect(writeMonth(date)).toBe(expected);
});

test('dates are read and compared with and without zeros', () => {
  expect(readParts('۱۴۰۲/۷/۱')).toEqual({ year: '1402', month: '07', day: '01' });
  expect(isBefore('1402/7/1', '1402/10/1')).toBe(true);
  expect(isBefore('1402/10/1', '1402/7/1')).toBe(false);
  expect(isBefore('1402/7/1', '1402/07/1')).toBe(false);
});

test('the sixth month is the last one with 31 days', () => {
  expect([days('06').length, days('07').length, days('12').length]).toEqual([31, 30, 30]);
});
