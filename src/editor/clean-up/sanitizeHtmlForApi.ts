import { ElementType } from 'htmlparser2';
import { type HtmlNode, parseHtml } from '#/core/html/parseHtml';
import { serializeHtml } from './serializeHtml';

/** Gone with all that is in them. Scripts and styles are no elements to the parser: they go as well. */
const REMOVED_TAGS = new Set(
  'script style iframe object embed link meta head form input button svg'.split(' '),
);
/** Stay, without their attributes. Of all others only the content stays. */
const ALLOWED_TAGS = new Set(
  'p strong b em i u s ul ol li h1 h2 h3 h4 h5 h6 blockquote pre code br'.split(' '),
);

/** What the platform keeps of a text: a few elements, without attributes. "" when nothing is left. */
export function sanitizeHtmlForApi(html: unknown): string {
  if (typeof html !== 'string') return '';
  // The zero-width non-joiner stays: Persian words need it.
  const text = html
    .normalize('NFC')
    .replace(/\0|\u200B|\u200D|\uFEFF/g, '')
    .trim();
  if (!text) return '';
  return serializeHtml(parseHtml(text).children.flatMap(cleanNode))
    .replace(/<p>\s*(<br\s*\/?>\s*)?<\/p>/gi, '')
    .trim();
}

function cleanNode(node: HtmlNode): HtmlNode[] {
  if (node.type === ElementType.Text) return [node];
  if (node.type !== ElementType.Tag || REMOVED_TAGS.has(node.name)) return [];
  const children = node.children.flatMap(cleanNode);
  if (!ALLOWED_TAGS.has(node.name)) return children;
  node.attribs = {};
  node.children = children;
  return [node];
}
