import { inReadingOrder } from './inReadingOrder';

test.each([
  ['SQL برای همه', '\u200FSQL برای همه'],
  ['۱۲ نکته از React', '۱۲ نکته از React'],
  ['C++ یا C#', '\u200FC++\u200E یا C#\u200E'],
  ['زبان C++\u200E', 'زبان C++\u200E'],
  ['C++', 'C++'],
])('%j is written as %j', (text, written) => {
  expect(inReadingOrder(text)).toBe(written);
});
