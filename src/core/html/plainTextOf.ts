import { decodeReferences } from './decodeReferences';

/** What never ends is no tag. It is read up to the end at once: looking for its end from each "<" takes ages. */
const TAG = /<(br\b|\/(?:p|pre|div|li|h[1-6])\b)?[^>]*(>|$)/gi;
/** The lines of a program stand as they are written. */
const CODE = /(<pre\b.*?(?:<\/pre>|$))\s*/is;

const withoutTags = (html: string) =>
  html.replace(TAG, (tag, lineEnd, end) => {
    if (!end) return tag;
    return lineEnd ? '\n' : '';
  });

/** Elsewhere only tags part lines: the breaks of the source are blanks. */
const readRunning = (html: string) =>
  withoutTags(html.replace(/[ \t\r\n\f]+/g, ' '))
    .split('\n')
    .map((line) => line.trim())
    .join('\n');

/** The words of an HTML text, in the lines that it parts them into. */
export const plainTextOf = (html: string): string =>
  decodeReferences(
    html
      .split(CODE)
      .map((part, index) => (index % 2 === 0 ? readRunning(part) : withoutTags(part)))
      .join(''),
  )
    .replaceAll('\u00A0', ' ')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
