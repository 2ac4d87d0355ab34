import { ElementType } from 'htmlparser2';
import { toEnglishNumbers } from '#/core/digits';
import { type HtmlNode, parseHtml } from '#/core/html/parseHtml';
import { completeAddress } from '../links/completeAddress';
import { type CssColors, colorsOfCss, tagsOfCss } from './readCss';

/** A stretch of text in one look. */
export interface HtmlRun {
  text: string;
  /** The inline elements around it, the outermost first. */
  tags: readonly string[];
  href?: string;
  colors?: CssColors;
}

/** An element that stands apart from the text around it; pictures, frames and rules hold no blocks. */
export interface HtmlBox {
  kind: 'box';
  tag: string;
  attributes: Readonly<Partial<Record<string, string>>>;
  blocks: HtmlBlock[];
}

export type HtmlBlock = HtmlBox | { kind: 'text'; runs: HtmlRun[] };

const IGNORED_TAGS = new Set(['iframe', 'script', 'style', 'meta', 'head', 'title']);
const BOX_TAGS = new Set(
  `address article aside blockquote body center dd div dl dt figcaption figure footer h1 h2 h3 h4 h5
  h6 header html li main nav ol p pre section table tbody td tfoot th thead tr ul`.split(/\s+/),
);

/** An HTML fragment as boxes and texts that native views can draw. Frames are left out unless wanted. */
export const readHtml = (html: string, hasFrames = false): HtmlBlock[] =>
  readBlocks(parseHtml(html).children, { hasFrames, isPreformatted: false });

interface Reading {
  hasFrames: boolean;
  /** Spaces and line breaks stand as they are written. */
  isPreformatted: boolean;
}

function readBlocks(nodes: HtmlNode[], reading: Reading): HtmlBlock[] {
  const { hasFrames, isPreformatted } = reading;
  const blocks: HtmlBlock[] = [];
  let runs: HtmlRun[] = [];

  const endText = () => {
    const text = isPreformatted ? trimLines(runs) : joinSpaces(runs);
    if (text.length > 0) blocks.push({ kind: 'text', runs: text });
    runs = [];
  };

  function read(node: HtmlNode, around: Omit<HtmlRun, 'text'>) {
    if (node.type === ElementType.Text) {
      const text = isPreformatted ? node.data : node.data.replace(/[ \t\r\n\f]+/g, ' ');
      runs.push(writeSmall({ ...around, text }));
    }
    if (!('attribs' in node)) return;
    const { name, attribs, children } = node;
    const isMedia = name === 'img' || (name === 'iframe' && hasFrames);
    if (IGNORED_TAGS.has(name) && !isMedia) return;

    if (name === 'br') {
      runs.push({ ...around, text: '\n' });
    } else if (isMedia) {
      endText();
      const src = completeAddress(attribs.src);
      if (src) blocks.push({ kind: 'box', tag: name, attributes: { ...attribs, src }, blocks: [] });
    } else if (name === 'hr') {
      endText();
      blocks.push({ kind: 'box', tag: name, attributes: attribs, blocks: [] });
    } else if (BOX_TAGS.has(name)) {
      endText();
      const inner = readBlocks(children, {
        hasFrames,
        isPreformatted: isPreformatted || name === 'pre',
      });
      // An empty cell still keeps its column.
      if (inner.length > 0 || name === 'td' || name === 'th') {
        blocks.push({ kind: 'box', tag: name, attributes: attribs, blocks: inner });
      }
    } else {
      const { href = around.href, style: css = '' } = attribs;
      const inner = {
        tags: [...around.tags, name, ...tagsOfCss(css)],
        href,
        colors: { ...around.colors, ...colorsOfCss(css) },
      };
      for (const child of children) read(child, inner);
    }
  }

  for (const node of nodes) read(node, { tags: [] });
  endText();
  return blocks;
}

const SIGNS = '0123456789+-n';
const SMALL_SIGNS = { sup: '⁰¹²³⁴⁵⁶⁷⁸⁹⁺⁻ⁿ', sub: '₀₁₂₃₄₅₆₇₈₉₊₋ₙ' };

/** A phone draws all signs of a line at one height: x² and log₂ need some that stand high or low by themselves. */
function writeSmall(run: HtmlRun): HtmlRun {
  const place = (['sup', 'sub'] as const).find((tag) => run.tags.includes(tag));
  if (!place) return run;
  const signs = [...toEnglishNumbers(run.text)].map(
    (sign) => SMALL_SIGNS[place][SIGNS.indexOf(sign)],
  );
  if (signs.includes(undefined)) return run;
  return { ...run, text: signs.join(''), tags: run.tags.filter((tag) => tag !== place) };
}

/** One space where the source has several, and none at either end of a line. */
function joinSpaces(runs: HtmlRun[]): HtmlRun[] {
  let before = '\n';
  const joined = runs.flatMap((run) => {
    const text = /[ \n]$/.test(before) ? run.text.replace(/^ /, '') : run.text;
    before = text || before;
    return text ? { ...run, text } : [];
  });
  const last = joined.findLastIndex(({ text }) => /[^ \n]/.test(text));
  return joined
    .slice(0, last + 1)
    .map((run, place) =>
      place === last ? { ...run, text: run.text.replace(/[ \n]+$/, '') } : run,
    );
}

/** Without the line breaks around a code, and nothing at all for a blank one. */
function trimLines(runs: HtmlRun[]): HtmlRun[] {
  const last = runs.length - 1;
  if (runs.every(({ text }) => !text.trim())) return [];
  return runs.map((run, place) => {
    const text = place === 0 ? run.text.replace(/^[\r\n]+/, '') : run.text;
    return { ...run, text: place === last ? text.trimEnd() : text };
  });
}

/** All that can be read in a block. */
export const textOfBlock = (block: HtmlBlock): string =>
  block.kind === 'text'
    ? block.runs.map(({ text }) => text).join('')
    : block.blocks.map(textOfBlock).join(' ');
