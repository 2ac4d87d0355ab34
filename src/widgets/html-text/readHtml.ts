import { ElementType, parseDocument } from 'htmlparser2';

type Node = ReturnType<typeof parseDocument>['children'][number];

/** A stretch of text in one look. */
export interface HtmlRun {
  text: string;
  /** The inline elements around it, the outermost first. */
  tags: readonly string[];
  href?: string;
}

export type HtmlBlock =
  | { kind: 'text'; runs: HtmlRun[] }
  | { kind: 'picture'; uri: string }
  | { kind: 'box'; tag: string; blocks: HtmlBlock[] };

const IGNORED_TAGS = new Set(['iframe', 'script', 'style', 'meta', 'head', 'title']);
const BOX_TAGS = new Set(
  `address article aside blockquote body center dd div dl dt figcaption figure footer h1 h2 h3 h4 h5
  h6 header html li main nav ol p pre section table tbody td tfoot th thead tr ul`.split(/\s+/),
);

/** An HTML fragment as boxes, texts and pictures that native views can draw. */
export const readHtml = (html: string): HtmlBlock[] => readBlocks(parseDocument(html).children);

function readBlocks(nodes: Node[]): HtmlBlock[] {
  const blocks: HtmlBlock[] = [];
  let runs: HtmlRun[] = [];

  const endText = () => {
    const text = joinSpaces(runs);
    if (text.length > 0) blocks.push({ kind: 'text', runs: text });
    runs = [];
  };

  function read(node: Node, around: Omit<HtmlRun, 'text'>) {
    if (node.type === ElementType.Text) {
      runs.push({ ...around, text: node.data.replace(/[ \t\r\n\f]+/g, ' ') });
    }
    if (!('attribs' in node) || IGNORED_TAGS.has(node.name)) return;

    const { name, attribs, children } = node;
    if (name === 'br') {
      runs.push({ ...around, text: '\n' });
    } else if (name === 'img') {
      endText();
      if (attribs.src) blocks.push({ kind: 'picture', uri: attribs.src });
    } else if (BOX_TAGS.has(name)) {
      endText();
      const inner = readBlocks(children);
      // An empty cell still keeps its column.
      if (inner.length > 0 || name === 'td' || name === 'th') {
        blocks.push({ kind: 'box', tag: name, blocks: inner });
      }
    } else {
      const inner = { tags: [...around.tags, name], href: attribs.href ?? around.href };
      for (const child of children) read(child, inner);
    }
  }

  for (const node of nodes) read(node, { tags: [] });
  endText();
  return blocks;
}

/** One space where the source has several, and none at either end of a line. */
function joinSpaces(runs: HtmlRun[]): HtmlRun[] {
  let before = '\n';
  const joined = runs.flatMap((run) => {
    const text = /[ \n]$/.test(before) ? run.text.replace(/^ /, '') : run.text;
    before = text || before;
    return text ? { ...run, text } : [];
  });
  const last = joined.at(-1);
  if (!last) return [];
  const text = last.text.replace(/[ \n]+$/, '');
  return text ? [...joined.slice(0, -1), { ...last, text }] : joinSpaces(joined.slice(0, -1));
}
