/*
 * Reads a short piece of HTML for each row and compares the direction and side of its first box,
 * as one string, with what is expected.
 */
import type { HtmlFlow } from '#/widgets/html-text/HtmlStyles';
import { readHtml } from '#/widgets/html-text/readHtml';
import { getLessonFlow } from './getLessonFlow';

/**
 * The opposite of what Latin letters give, so that 'ltr left' proves a block decided for itself,
 * while 'rtl right' on one without letters shows that it fell back.
 */
const around: HtmlFlow = { direction: 'rtl', align: 'right' };

test.each([
  ['its own letters', '<p>Use the median</p>', 'ltr left'],
  ['its own letters, whatever is around', '<p>سلام Python</p>', 'rtl right'],
  ['its markup', '<p dir="ltr">سلام</p>', 'ltr left'],
  [
    'the left of two marks',
    '<p class="ql-direction-rtl" style="text-align: left">سلام</p>',
    'ltr left',
  ],
  ['its letters, but stands where it is told', '<p style="text-align:left">سلام</p>', 'rtl left'],
  ['its letters, in the middle', '<p class="ql-align-center">سلام</p>', 'rtl center'],
  ['what is around, without letters', '<td></td>', 'rtl right'],
  ['the left, as any program', '<pre># سلام</pre>', 'ltr left'],
  ['what is around, as no block of text', '<section>Hello</section>', 'rtl right'],
])('a block follows %s', (_, html, expected) => {
  const [box] = readHtml(html);
  if (box?.kind !== 'box') throw new Error('No box');
  const { direction, align } = getLessonFlow(box, around);
  expect(`${direction} ${align}`).toBe(expected);
});
