import { inReadingOrder } from './inReadingOrder';

test.each([
  ['SQL برای همه', '\u200FSQL برای همه'],
  ['۱۲ نکته از React', '۱۲ نکته از React'],
  ['C++ یا C#', '\u200FC++\u200E یا C#\u200E'],
  ['زبان C++\u200E', 'زبان C++\u200E'],
  ['C++', 'C++'],
  ['سلام\nReact نصب نشد\nError 404.', 'سلام\n\u200FReact نصب نشد\n\u200EError 404.\u200E'],
  ['تابع conv2d() و print()', 'تابع conv2d()\u200E و print()\u200E'],
  ['فایل .csv در ASP.NET', 'فایل \u200E.csv در ASP.NET'],
])('%j is written as %j', (text, written) => {
  expect(inReadingOrder(text)).toBe(written);
});
