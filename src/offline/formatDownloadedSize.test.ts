/*
 * Checks missing and non-numeric sizes, the borders between units, and rounding to tenths or, from
 * ten megabytes, to whole numbers.
 */
import { formatDownloadedSize } from './formatDownloadedSize';

const MB = 1024 ** 2;

test.each([
  [undefined, '۰ مگابایت'],
  [Number.NaN, '۰ مگابایت'],
  [1536, '۲ کیلوبایت'],
  [2.5 * MB, '۲.۵ مگابایت'],
  [9.96 * MB, '۱۰ مگابایت'],
  [10.4 * MB, '۱۰ مگابایت'],
  [1024 * MB, '۱ گیگابایت'],
  [1.55 * 1024 * MB, '۱.۶ گیگابایت'],
])('%p bytes', (bytes, text) => {
  expect(formatDownloadedSize(bytes)).toBe(text);
});
