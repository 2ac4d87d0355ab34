/*
 * Compares the blocks of `readHtml` as short strings. `outline` walks the tree and puts a bar
 * between neighbouring blocks, so one line shows the nesting, the marks and each space that is
 * left.
 */
import { type HtmlBlock, readHtml } from './readHtml';

/** Boxes as "tag(…)", marked runs as "tag[…]". */
const outline = (blocks: HtmlBlock[]): string =>
  blocks
    .map((block) => {
      if (block.kind === 'box') {
        // Pictures and frames show as their address alone, without a tag.
        const { src } = block.attributes;
        return src ? `<${src}>` : `${block.tag}(${outline(block.blocks)})`;
      }
      return block.runs
        .map(({ text, tags, href = '' }) =>
          tags.length ? `${tags.join('.')}[${text}]${href}` : text,
        )
        .join('');
    })
    .join('|');

// `2n` loses its `sup` because both signs have a raised form, while `th` keeps it. An empty cell
// stays as `td()`, an empty paragraph goes. A picture without an address adds no box, though it
// still ends the text before it.
test.each([
  ['a fragment without tags', 'یک &amp; دو', 'یک & دو'],
  ['paragraphs with line breaks between them', '<p>یک</p>\n<p> دو\n  سه </p>', 'p(یک)|p(دو سه)'],
  ['marks inside each other', 'الف <b>ب <i>پ</i></b> ت', 'الف b[ب ]b.i[پ] ت'],
  [
    'the look that a style asks for',
    '<span style="font-weight: bold; color: red">یک</span> <u>دو</u>',
    'span.b[یک] u[دو]',
  ],
  ['powers', 'x<sup>2n</sup> متر<sup>۲</sup> ۲۵<sup>th</sup>', 'x²ⁿ متر² ۲۵sup[th]'],
  ['indices', 'log<sub>2</sub>8 و x<sub>max</sub>', 'log₂8 و xsub[max]'],
  ['a link', '<a href="https://a.ir"><b>اینجا</b></a>', 'a.b[اینجا]https://a.ir'],
  ['spaces on both sides of a mark', 'یک <b> دو </b> سه', 'یک b[دو ]سه'],
  ['line breaks', '<br>یک<br> دو<br><br>', '\nیک\nدو'],
  ['a list', '<ul> <li>یک</li> <li><p>دو</p></li> </ul>', 'ul(li(یک)|li(p(دو)))'],
  ['a code', '<pre>\n<b>if</b> a:\n    b()\n</pre>', 'pre(b[if] a:\n    b())'],
  ['a picture amid a text', 'یک <img src="a.png"> دو <img>', 'یک|<a.png>|دو'],
  [
    'a table with an empty cell',
    '<table><tr><td></td><td>۱</td></tr></table>',
    'table(tr(td()|td(۱)))',
  ],
  [
    'what may not run or has no text',
    '<script>alert(1)</script><iframe src="x">y</iframe><p></p>',
    '',
  ],
])('%s', (_, html, expected) => {
  // Without the second argument frames are dropped, which is why the last case expects nothing.
  expect(outline(readHtml(html))).toBe(expected);
});

test('a frame is read where it is wanted', () => {
  expect(outline(readHtml('<p>یک</p><iframe src="https://a.ir"></iframe>', true))).toBe(
    'p(یک)|<https://a.ir>',
  );
});
