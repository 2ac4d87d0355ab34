/*
 * Checks the parser's two limits, on the number of elements and on their depth, by the words left
 * in the top-level nodes.
 */
import { DomUtils } from 'htmlparser2';
import { parseHtml } from './parseHtml';

test('past the most elements only words are kept', () => {
  // The first two paragraphs use up the limit of 2. The tags after them are dropped, so their
  // texts run together in one node.
  const { children } = parseHtml('<p>یک</p><p>دو</p><p>سه <b>چهار</b></p><i>پنج</i>', 2);
  expect(children.map((node) => DomUtils.textContent(node))).toEqual(['یک', 'دو', 'سه چهارپنج']);
});

test('a text that is nested without end keeps its words, and what follows stands beside it', () => {
  const deep = `${'<i>'.repeat(30_000)}یک${'</i>'.repeat(30_000)}`;
  const { children } = parseHtml(`<p>${deep}</p><p>دو</p>`);
  expect(children.map((node) => DomUtils.textContent(node))).toEqual(['یک', 'دو']);
});
