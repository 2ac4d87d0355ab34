import { DomUtils, ElementType } from 'htmlparser2';
import { type HtmlElement, type HtmlNode, parseHtml } from '#/core/html/parseHtml';
import { detectTextDirection, type TextDirection } from './detectTextDirection';
import { limitText } from './limitText';

/** A stretch of text; the element right around it alone decides its look. */
interface QuillRun {
  text: string;
  look: 'plain' | 'bold' | 'slanted';
}

export interface QuillBlock {
  kind: 'line' | 'item' | 'code';
  direction: TextDirection;
  runs: QuillRun[];
}

const LOOKS: Partial<Record<string, QuillRun['look']>> = {
  strong: 'bold',
  b: 'bold',
  em: 'slanted',
  i: 'slanted',
};

/** Nobody parts a text into more lines, or more words in a look of their own. */
const MOST_ELEMENTS = 1_000;

/** What was written in the editor, as the lines that it is drawn with. */
export const readQuillHtml = (html: string): QuillBlock[] =>
  parseHtml(limitText(html), MOST_ELEMENTS).children.flatMap((node) => readBlocks(node));

function readBlocks(node: HtmlNode, listDirection?: TextDirection): QuillBlock[] {
  if (node.type === ElementType.Text) {
    // The line breaks between the blocks of a source are none of the text.
    if (!node.data.trim()) return [];
    return [{ kind: 'line', direction: directionOf(node), runs: readRuns(node) }];
  }
  if (!isDrawn(node)) return [];

  const { name, children } = node;
  if (name === 'ul' || name === 'ol') {
    const direction = directionOf(node);
    return children.flatMap((child) => readBlocks(child, direction));
  }
  const runs = readRuns(node);
  if (name === 'pre') return [{ kind: 'code', direction: 'ltr', runs }];
  if (name === 'li') {
    return [{ kind: 'item', direction: listDirection ?? directionOf(node), runs }];
  }
  return [{ kind: 'line', direction: directionOf(node), runs }];
}

function readRuns(node: HtmlNode, look: QuillRun['look'] = 'plain'): QuillRun[] {
  if (node.type === ElementType.Text) return [{ text: node.data, look }];
  if (!isDrawn(node)) return [];
  return node.children.flatMap((child) => readRuns(child, LOOKS[node.name] ?? 'plain'));
}

const isDrawn = (node: HtmlNode): node is HtmlElement =>
  node.type === ElementType.Tag && node.name !== 'head';

/** The editor's own word on it, else that of the text. */
function directionOf(node: HtmlNode): TextDirection {
  const editorClass = ('attribs' in node && node.attribs.class) || '';
  if (editorClass.includes('ql-direction-rtl')) return 'rtl';
  if (editorClass.includes('ql-direction-ltr')) return 'ltr';
  return detectTextDirection(DomUtils.textContent(node));
}
