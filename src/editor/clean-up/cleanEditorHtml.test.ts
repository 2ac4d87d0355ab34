/*
 * Checks which blank lines are cut from the editor's HTML, and which texts count as empty.
 */
import { cleanEditorHtml } from './cleanEditorHtml';
import { isStringEmptyWithZw } from './isStringEmptyWithZw';

/**
 * Its class keeps it: the `<br>` is emptied out, but the last step of the cleaning drops a bare
 * `<p></p>` and nothing else.
 */
const BLANK = '<p class="ql-align-right"><br></p>';

test.each([
  ['blank lines around the text', '<p><br></p><p>a</p><p> </p><p><br></p>', '<p>a</p>'],
  ['a blank line within it', '<p>a</p><p><br></p><p>b</p>', '<p>a</p><p><br></p><p>b</p>'],
  ['a marked blank line', `${BLANK}<p>a</p>`, '<p class="ql-align-right"></p><p>a</p>'],
  ['a mark at the end', '<p>a <strong>b</strong></p><p><br></p>', '<p>a <strong>b</strong></p>'],
  ['nothing but blank lines', '<p><br></p><p>  </p>', ''],
])('%s', (_, html, expected) => {
  expect(cleanEditorHtml(html)).toBe(expected);
});

// A non-joiner alone is invisible; beside a letter, the letter decides.
test.each([
  [undefined, true],
  ['\n', true],
  ['\u200C \u00A0\u3000\u2009\uFEFF', true],
  ['\u200Cآ', false],
])('%j is empty: %s', (text, expected) => {
  expect(isStringEmptyWithZw(text)).toBe(expected);
});
