import type { ReactNode } from 'react';
import { withSignsInPlace } from './withSignsInPlace';

const PERSIAN_LETTER = /[\u0622-\u06CC]/;

/**
 * Marks a Persian text with Latin words in it: begun by one, it still runs from the right, and the
 * signs of "C++" stay behind their letter.
 */
export function inReadingOrder(text: ReactNode): ReactNode {
  if (typeof text !== 'string') return text;
  const firstPersian = text.search(PERSIAN_LETTER);
  if (firstPersian === -1) return text;

  const marked = withSignsInPlace(text);
  return /[a-z]/i.test(text.slice(0, firstPersian)) ? `\u200F${marked}` : marked;
}
