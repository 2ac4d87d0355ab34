import type { ReactNode } from 'react';
import { partLongWords } from './partLongWords';
import { withSignsInPlace } from './withSignsInPlace';

const PERSIAN_LETTER = /[\u0622-\u06CC]/;
const LINE_BEGUN_IN_LATIN = /^(?=.*[\u0622-\u06CC])(?=[^\u0622-\u06CC\n\r\u2028\u2029]*[a-z])/gim;
const LINE_OF_DIGITS = /^(?=[^a-z\u0622-\u06CC\n\r\u2028\u2029]+$)/gim;
const LATIN_LINE = /^(?=[^\u0622-\u06CC\n\r\u2028\u2029]*$)(?=.*[a-z]).*$/gim;

/** Nobody writes more in one piece; a page would stand still while it is laid out. */
const LONGEST = 20_000;

/**
 * Marks a Persian text with Latin words in it: a line that one of them begins still runs from the right, as
 * does one of digits alone; one that holds no others ends with its full stop, and the signs of "C++" stay
 * behind their letter.
 */
export function inReadingOrder(text: ReactNode): ReactNode {
  if (typeof text !== 'string') return text;
  const shown = partLongWords(text.length > LONGEST ? `${text.slice(0, LONGEST)}…` : text);
  if (!PERSIAN_LETTER.test(shown)) return shown;
  return withSignsInPlace(shown)
    .replace(LINE_BEGUN_IN_LATIN, '\u200F')
    .replace(LINE_OF_DIGITS, '\u200F')
    .replace(LATIN_LINE, '\u200E$&\u200E');
}
