/** Stands for a piece that can't name anything; the server then answers that there is no such thing. */
const NOTHING = '-';

/**
 * A relative address whose inserted pieces are one segment each. Ids and slugs arrive from links and
 * web pages: none of them may turn the call into another one.
 */
export const path = (texts: TemplateStringsArray, ...pieces: (string | number)[]): string =>
  texts.reduce((address, text, index) => address + encodeSegment(pieces[index - 1] ?? '') + text);

function encodeSegment(piece: string | number): string {
  const [segment = ''] = String(piece).split(/[?#]/, 1);
  const decoded = decodeOnce(segment);
  if (/^\.{0,2}$/.test(decoded)) return NOTHING;
  try {
    return encodeURIComponent(decoded);
  } catch {
    // Half a character, where a link was cut off.
    return NOTHING;
  }
}

/** Persian slugs and names often arrive percent-encoded, and must not be encoded twice. */
export function decodeOnce(segment: string): string {
  try {
    return decodeURIComponent(segment);
  } catch {
    return segment;
  }
}
