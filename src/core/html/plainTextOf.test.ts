/*
 * Turns snippets of HTML into plain text and compares the lines that are left; a row's first
 * column names its test.
 */
import { plainTextOf } from './plainTextOf';

// In the second row b and c share a line, because an opening tag ends none; only `<br>` and
// certain closing tags do.
test.each([
  ['two paragraphs', '<p dir="rtl">a</p><p>b</p>', 'a\nb'],
  ['line breaks and a list', 'a<BR />b<ul><li>c</li><li>d</li></ul>', 'a\nbc\nd'],
  ['a source in lines', '\r\n<h2>a</h2>\r\n\r\n<ul>\n  <li>b\nc </li>\n</ul>', 'a\nb c'],
  ['a program', '<p>a</p>\n<pre>if b:\n    c</pre>\n<p>d</p>', 'a\nif b:\n    c\nd'],
  ['many blank lines', '<p>a</p><p></p><p></p><p></p><p>b</p>', 'a\n\nb'],
  [
    'letters and signs in references',
    '<p>&#x633;&#1604;&nbsp;می&zwnj;شود &lt;p&gt; &amp;lt;</p>',
    'سل می\u200Cشود <p> &lt;',
  ],
  ['a sign that opens no tag', '<b>a</b> < b', 'a < b'],
  ['nothing but tags', '<p><br></p>', ''],
])('%s', (_, html, text) => {
  expect(plainTextOf(html)).toBe(text);
});
