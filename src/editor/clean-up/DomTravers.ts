import { ElementType } from 'htmlparser2';
import { type HtmlNode, type HtmlRoot, parseHtml } from '#/core/html/parseHtml';
import { serializeHtml } from './serializeHtml';

type Place = HtmlRoot | HtmlNode;

const childrenOf = (node: Place): HtmlNode[] => ('children' in node ? node.children : []);

/** Walks through an HTML text in the order of reading, and can empty or replace what it meets. */
export class DomTravers {
  dom: HtmlRoot;
  /** Nothing once the walk has passed the last node. */
  current: Place | undefined;

  constructor(html: string) {
    this.dom = parseHtml(html);
    this.current = this.dom;
  }

  moveFirst() {
    this.current = this.dom;
  }

  /** The first child, else what follows. The root itself is never met. */
  next(): HtmlNode | undefined {
    let place = this.current;
    let next = place && childrenOf(place)[0];
    while (place && !next) {
      next = place.nextSibling as HtmlNode | undefined;
      place = (place.parent as Place | null) ?? undefined;
    }
    this.current = next;
    return next;
  }

  isValidNode(): boolean {
    const type = this.current?.type;
    return type === ElementType.Tag || type === ElementType.Text;
  }

  getInnerHtml(): string {
    return this.current ? serializeHtml(childrenOf(this.current)) : '';
  }

  /** The content without blanks and line breaks: "" tells that nothing can be seen of it. */
  filterContent(): string {
    return this.getInnerHtml()
      .replace(/[\u200B-\u200D\uFEFF]/g, '')
      .replace(/&(nbsp|zwsp|zwnj|zwj|zwnbsp);/g, '')
      .replace(/<br\s*\/?>/gi, '')
      .replace(/\s/g, '');
  }

  /** Gives the current node another content; the walk goes on inside it. */
  replaceInnerHtml(html: string) {
    const { current } = this;
    if (!current || !('children' in current)) return;
    current.children = parseHtml(html).children as typeof current.children;
    for (const child of current.children) child.parent = current;
  }
}
