/*
 * Checks how stored HTML is split into lines, code and list items, which way each one runs, and
 * that its size is limited.
 */
import { readQuillHtml } from './readQuillHtml';

/** Each line as "kind direction: text", with *bold* and _slanted_ runs. */
const outline = (html: string) =>
  readQuillHtml(html).map(({ kind, direction, runs }) => {
    // Runs are marked one by one, so two slanted neighbours "c" and "d" read `_c__d_`.
    const marks = { plain: '', bold: '*', slanted: '_' };
    const text = runs.map((run) => marks[run.look] + run.text + marks[run.look]).join('');
    return `${kind} ${direction}: ${text}`;
  });

// The first letter decides the direction: "12) سلام" skips to "س" and runs right to left, and so
// does "123", which has no letter. Of nested marks the inner one wins: "c" in `<strong><em>` is
// slanted, "e" in `<em><b>` is bold.
test.each([
  ['digits and signs decide nothing', '<p>12) سلام</p>', ['line rtl: 12) سلام']],
  ['a Persian number leads', '<p>۱. React چیست؟</p>', ['line rtl: ۱. React چیست؟']],
  ['a sign from a chat', '<p>✅ (done) یعنی انجام شد</p>', ['line ltr: ✅ (done) یعنی انجام شد']],
  [
    'a page with bare text around its blocks',
    'https://x.ir<div>را <b>ببین</b></div><br>',
    ['line ltr: https://x.ir', 'line rtl: را *ببین*', 'line rtl: '],
  ],
  ['an English line', '<p>Python یعنی</p>', ['line ltr: Python یعنی']],
  ['digits only', '<p>123</p>', ['line rtl: 123']],
  ["the editor's word on it", '<p class="ql-direction-rtl">Python</p>', ['line rtl: Python']],
  [
    'a list, numbered or not',
    '<ol><li>یک</li><li>two</li></ol>',
    ['item rtl: یک', 'item rtl: two'],
  ],
  ['code', '<pre>سلام = 1</pre>', ['code ltr: سلام = 1']],
  [
    'marks that do not add up',
    '<p>a<strong>b<em>c</em></strong><em>d<b>e</b></em></p>',
    ['line ltr: a*b*_c__d_*e*'],
  ],
  ['a line break joins', '<p>یک<br>دو</p><p><br></p>', ['line rtl: یکدو', 'line rtl: ']],
  ['references', '<p>&#x633;&#1604;&amp;</p>', ['line rtl: سل&']],
  ['blanks between blocks', '<h1>یک</h1>\n<p>دو</p>\n', ['line rtl: یک', 'line rtl: دو']],
  ['what is never drawn', '<script>a</script><head><p>b</p></head><!-- c -->', []],
])('%s', (_, html, expected) => {
  expect(outline(html)).toEqual(expected);
});

// `&#10;` turns into a line break when the references are decoded; counting the lines of the raw
// HTML would miss all 20,000.
test.each(['\n', '&#10;'])(
  'nobody has to scroll past a text of nothing but line breaks: %j',
  (lineBreak) => {
    // Should no line come back, the value is undefined and the comparison fails too.
    const [line] = readQuillHtml(`<pre>${lineBreak.repeat(20_000)}</pre>`);
    expect(line?.runs[0]?.text.split('\n').length).toBeLessThanOrEqual(1000);
  },
);
