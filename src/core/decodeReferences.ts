import { DomUtils, parseDocument } from 'htmlparser2';

/** A text with its character references, `&lt;` or `&#x633;`, as the characters that they stand for. */
export const decodeReferences = (text: string): string =>
  DomUtils.textContent(parseDocument(text.replaceAll('<', '&lt;')));
