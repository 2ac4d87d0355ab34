import render from 'dom-serializer';
import { parseDocument } from 'htmlparser2';

export type HtmlRoot = ReturnType<typeof parseDocument>;
export type HtmlNode = HtmlRoot['children'][number];
export type HtmlElement = Extract<HtmlNode, { attribs: object }>;

export const parseHtml = (html: string): HtmlRoot => parseDocument(html);

/** HTML in plain ASCII: every other character is written as its hexadecimal number. */
export const serializeHtml = (nodes: HtmlNode[]): string =>
  render(nodes).replace(/&#(\d+);/g, (_, code) => `&#x${Number(code).toString(16)};`);
