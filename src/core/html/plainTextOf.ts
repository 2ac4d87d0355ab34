import { decodeReferences } from './decodeReferences';

/** What never ends is no tag. It is read up to the end at once: looking for its end from each "<" takes ages. */
const TAG = /<(br\b|\/(?:p|div|li|h[1-6])\b)?[^>]*(>|$)/gi;

/** The words of an HTML text, in the lines that it parts them into. */
export const plainTextOf = (html: string): string =>
  decodeReferences(
    html.replace(TAG, (tag, lineEnd, end) => {
      if (!end) return tag;
      return lineEnd ? '\n' : '';
    }),
  )
    .replaceAll('\u00A0', ' ')
    .replace(/\n{3,}/g, '\n\n')
    .trim();
