import render from 'dom-serializer';
import type { HtmlNode } from '#/core/html/parseHtml';

/** HTML in plain ASCII: every other character is written as its hexadecimal number. */
export const serializeHtml = (nodes: HtmlNode[]): string =>
  render(nodes).replace(/&#(\d+);/g, (_, code) => `&#x${Number(code).toString(16)};`);
