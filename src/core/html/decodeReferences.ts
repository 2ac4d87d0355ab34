import { DomUtils } from 'htmlparser2';
import { parseHtml } from './parseHtml';

/** A text with its character references, `&lt;` or `&#x633;`, as the characters that they stand for. */
export const decodeReferences = (text: string): string =>
  DomUtils.textContent(parseHtml(text.replaceAll('<', '&lt;')));
