import { DomUtils } from 'htmlparser2';
import { parseHtml } from '#/core/html/parseHtml';
import { plainTextOf } from '#/core/html/plainTextOf';

const BLOCKS = ['p', 'div'];
const RUNS = ['span', 'b', 'strong'];

/** The text of an HTML fragment that is one plain paragraph, and so needs no page to show it. */
export function readPlainParagraph(html: string): string | undefined {
  const names = DomUtils.getElementsByTagName('*', parseHtml(html)).map(({ name }) => name);
  const isPlain =
    names.every((name) => BLOCKS.includes(name) || RUNS.includes(name)) &&
    names.filter((name) => BLOCKS.includes(name)).length <= 1;
  return isPlain ? plainTextOf(html) : undefined;
}
