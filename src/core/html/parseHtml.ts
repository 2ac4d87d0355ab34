import { DomHandler, Parser } from 'htmlparser2';

export type HtmlRoot = DomHandler['root'];
export type HtmlNode = HtmlRoot['children'][number];
export type HtmlElement = Extract<HtmlNode, { attribs: object }>;

/** Nothing that people write stands in more elements than these. */
const DEEPEST = 64;

/** Leaves out elements that are too deep, and elements and lines that are too many; what is in them stays. */
class LimitedHandler extends DomHandler {
  private skippedTags = 0;
  private elementCount = 0;
  private lineBreakCount = 0;

  constructor(private readonly mostElements: number) {
    super();
  }

  override onopentag(name: string, attributes: Record<string, string>) {
    this.elementCount += 1;
    const isTooMuch = this.tagStack.length > DEEPEST || this.elementCount > this.mostElements;
    if (isTooMuch) this.skippedTags += 1;
    else super.onopentag(name, attributes);
  }

  override onclosetag() {
    if (this.skippedTags > 0) this.skippedTags -= 1;
    else super.onclosetag();
  }

  /** Here those are told, too, that the source writes as references. */
  override ontext(text: string) {
    this.lineBreakCount += text.split('\n').length - 1;
    super.ontext(this.lineBreakCount >= this.mostElements ? text.replaceAll('\n', ' ') : text);
  }
}

/** An HTML text as a tree that can be walked down to its ends, however deep the text was nested. */
export function parseHtml(html: string, mostElements = Infinity): HtmlRoot {
  const handler = new LimitedHandler(mostElements);
  new Parser(handler).end(html);
  return handler.root;
}
