import type { ReactNode } from 'react';
import { partLongWords } from './partLongWords';
import { withSignsInPlace } from './withSignsInPlace';

const PERSIAN_LETTER = /[\u0622-\u06CC]/;
const LINE_BEGUN_IN_LATIN = /^(?=.*[\u0622-\u06CC])(?=[^\u0622-\u06CC\n\r\u2028\u2029]*[a-z])/gim;
const LINE_WITHOUT_PERSIAN = /^[^\u0622-\u06CC\n\r\u2028\u2029]+$/gm;
/** Latin words, a sum, and a number that is in groups or a phone's. */
const RUNS_FROM_LEFT = /[a-z=+*×÷^<>]|[0-9۰-۹] [0-9۰-۹]|^[^0-9۰-۹]*[0۰][0-9۰-۹]{2}/i;

/** Nobody writes more in one piece; a page would stand still while it is laid out. */
const LONGEST = 20_000;

/**
 * Marks a Persian text with Latin words in it: a line that one of them begins still runs from the right, as
 * does one of digits such as "8:00 - 10:00"; one that holds no others ends with its full stop, and the signs of
 * "C++" stay behind their letter.
 */
export function inReadingOrder(text: ReactNode): ReactNode {
  if (typeof text !== 'string') return text;
  const shown = partLongWords(text.length > LONGEST ? `${text.slice(0, LONGEST)}…` : text);
  if (!PERSIAN_LETTER.test(shown)) return shown;
  return withSignsInPlace(shown)
    .replace(LINE_BEGUN_IN_LATIN, '\u200F')
    .replace(LINE_WITHOUT_PERSIAN, (line) =>
      RUNS_FROM_LEFT.test(line) ? `\u200E${line}\u200E` : `\u200F${line}`,
    );
}
