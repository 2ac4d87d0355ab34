/*
 * Checks what counts as one plain paragraph: a second block, a link or a line break gives
 * `undefined`.
 */
import { readPlainParagraph } from './readPlainParagraph';

test.each([
  ['گواهینامه دارد؟', 'گواهینامه دارد؟'],
  ['<p dir="rtl"><strong>آیا</strong> می&zwnj;شود؟&nbsp;</p>\n', 'آیا می\u200cشود؟'],
  ['<p>بند یک</p><p>بند دو</p>', undefined],
  ['<p>بیشتر <a href="https://example.com">اینجا</a></p>', undefined],
  ['<p>یک<br>دو</p>', undefined],
])('%j', (html, text) => {
  expect(readPlainParagraph(html)).toBe(text);
});
