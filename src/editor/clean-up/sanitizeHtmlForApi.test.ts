/*
 * Checks what is left of pasted, typed and invalid input once it is cleaned for the platform;
 * `clean` turns the numbered references back into letters, so that the expected texts can be read.
 */
import { DomUtils } from 'htmlparser2';
import { parseHtml } from '#/core/html/parseHtml';
import { sanitizeHtmlForApi } from './sanitizeHtmlForApi';

/** The cleaned text with its letters in place of their numbers. */
const clean = (html: unknown) =>
  sanitizeHtmlForApi(html).replace(/&#x\w+;/g, (reference) =>
    DomUtils.textContent(parseHtml(reference)),
  );

// The order of the steps shows in some cases. A typed joiner goes before parsing, while `&#x200D;`
// becomes one during parsing and stays. The office text keeps its `&nbsp;` paragraph, because that
// blank is written as `&#xa0;` by the time blank paragraphs are sought, and `\s` does not match
// it.
test.each([
  [
    'an office program',
    `<!--StartFragment--><p class="MsoNormal" dir="RTL" style="margin:0"><b><span lang="FA" style="font-family:&quot;B Nazanin&quot;">فصل دوم</span></b><o:p></o:p></p>
     <style>p { color: red }</style><p class="MsoNormal"><o:p>&nbsp;</o:p></p><!--EndFragment-->`,
    '<p><b>فصل دوم</b></p>\n     <p>\u00A0</p>',
  ],
  [
    'a chat',
    '<div dir="auto"><span>سلام<br>این را <a href="https://example.com">ببین</a></span><img src="x" onerror="alert(1)"></div>',
    'سلام<br>این را ببین',
  ],
  [
    'a web page',
    '<div><h2 id="a">نصب</h2><table><tr><td>یک</td><td>دو</td></tr></table><form><input value="x"></form><iframe src="x"></iframe></div>',
    '<h2>نصب</h2>یکدو',
  ],
  [
    'the editor',
    '<p class="ql-direction-rtl">می\u200Cخواهم\u200B</p><ul><li>یک</li></ul><pre>if (a &lt; b) {}</pre>',
    '<p>می\u200Cخواهم</p><ul><li>یک</li></ul><pre>if (a &lt; b) {}</pre>',
  ],
  ['a script', '<p>یک<script>alert(1)</script></p><svg><p>دو</p></svg>', '<p>یک</p>'],
  ['blank lines', '<p><br></p><P> </P><p></p><p>یک</p><p><BR/></p>', '<p>یک</p>'],
  ['empty marks', '<p><strong></strong></p><h1></h1>', '<p><strong></strong></p><h1></h1>'],
  ['joiners that are typed and written', 'a\u200Db&#x200D;', 'ab\u200D'],
  ['nothing that can be seen', ' \u200B\uFEFF\n', ''],
  ['no text', 12, ''],
])('a text from %s', (_, html, expected) => {
  expect(clean(html)).toBe(expected);
});

// The other tests decode the references, so a change in how they are spelled would show here.
test('letters beyond ASCII go out as hexadecimal references', () => {
  expect(sanitizeHtmlForApi('<p>س\u00A0a</p>')).toBe('<p>&#x633;&#xa0;a</p>');
});
