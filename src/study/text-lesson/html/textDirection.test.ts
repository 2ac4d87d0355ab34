/*
 * Pins down two readings: the first letter outside tags and references sets the direction, rtl if
 * there is none, and HTML needs a '<' directly before a Latin letter with a '>' somewhere after
 * it.
 */
import { isHtml, isRtlText } from './textDirection';

test.each([
  ['', true],
  ['۱۲ (34) !', true],
  ['12 (34) !', true],
  ['Python زبان ساده‌ای است', false],
  ['زبان Python', true],
  ['<p class="big">&nbsp;\u200Fسلام Python</p>', true],
  ['<p>سلام</p>', true],
  ['3 < 5 means true', false],
  ['Élève', false],
])('%j reads from the right: %s', (text, expected) => {
  expect(isRtlText(text)).toBe(expected);
});

test.each([
  ['<b>سلام</b>', true],
  ['اگر a < b و c > d', false],
  ['a<b', false],
  ['1 <2> 3', false],
  [undefined, false],
])('%j is HTML: %s', (text, expected) => {
  expect(isHtml(text)).toBe(expected);
});
