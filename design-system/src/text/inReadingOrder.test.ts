/*
 * Pins down where direction marks go in mixed Persian and Latin text, and that very long input
 * stays cheap. The marks are written as escapes because they cannot be seen.
 */
import { inReadingOrder } from './inReadingOrder';
import { withSignsInPlace } from './withSignsInPlace';

// 20,000 characters stay and the ellipsis makes one more. `withSignsInPlace` is timed on its own
// with the whole text, since `inReadingOrder` would shorten it first.
test('a text that was written to stop the page does not', () => {
  const text = `سلام ${'a'.repeat(200_000)}`;
  expect(inReadingOrder(text)).toHaveLength(20_001);
  const startedAt = performance.now();
  withSignsInPlace(text);
  expect(performance.now() - startedAt).toBeLessThan(1000);
});

// Rows without a Persian letter, such as a lone "C++", come back unmarked. In the long word, the
// first letter and 99 more fill the 100 after which it is parted; the 51 left are too few for a
// second break.
test.each([
  ['SQL برای همه', '\u200FSQL برای همه'],
  ['۱۲ نکته از React', '۱۲ نکته از React'],
  ['C++ یا C#', '\u200FC++\u200E یا C#\u200E'],
  ['زبان C++\u200E', 'زبان C++\u200E'],
  ['C++', 'C++'],
  ['سلام\nReact نصب نشد\nError 404.', 'سلام\n\u200FReact نصب نشد\n\u200EError 404.\u200E'],
  ['کلاس‌ها:\n۸:۰۰ - 10:00\n\nتمام', 'کلاس‌ها:\n\u200F۸:۰۰ - 10:00\n\nتمام'],
  ['تماس:\n0912 123 4567\n۰۲۱ - ۸۸۷۷', 'تماس:\n\u200E0912 123 4567\u200E\n\u200E۰۲۱ - ۸۸۷۷\u200E'],
  ['گزینه‌ها:\n1) 500', 'گزینه‌ها:\n\u200F1) 500'],
  ['جمع:\n2 + 2 = 4', 'جمع:\n\u200E2 + 2 = 4\u200E'],
  ['8:00 - 10:00', '8:00 - 10:00'],
  ['تابع conv2d() و print()', 'تابع conv2d()\u200E و print()\u200E'],
  [`خ${'و'.repeat(149)}ب`, `خ${'و'.repeat(99)}\u200C\u200B${'و'.repeat(50)}ب`],
  ['فایل .csv در ASP.NET', 'فایل \u200E.csv در ASP.NET'],
])('%j is written as %j', (text, written) => {
  expect(inReadingOrder(text)).toBe(written);
});
