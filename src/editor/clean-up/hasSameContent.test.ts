/*
 * Both texts are cleaned as for saving before they are compared, so classes, empty paragraphs and
 * the spelling of letters make no difference, but a missing mark does.
 */
import { hasSameContent } from './hasSameContent';

test.each([
  ['spelled in letters and in numbers', '<p>سلام</p>', '<p>&#x633;&#1604;ام</p>', true],
  ['marked by two names', '<p><b>a</b><i>b</i></p>', '<p><strong>a</strong><em>b</em></p>', true],
  ['with classes and without', '<p class="ql-align-left">a</p><p></p>', '<p>a</p>', true],
  ['that differ in a mark', '<p><b>a</b></p>', '<p>a</p>', false],
])('two texts %s', (_, one, other, expected) => {
  expect(hasSameContent(one, other)).toBe(expected);
});
