type Direction = 'rtl' | 'ltr';

const RIGHT_TO_LEFT = '\\u0600-\\u06FF\\u0750-\\u077F\\u08A0-\\u08FF\\uFB50-\\uFDFF\\uFE70-\\uFEFF';
const LEFT_TO_RIGHT = 'A-Za-z\\u00C0-\\u024F';
const FIRST_LETTER = new RegExp(`([${RIGHT_TO_LEFT}])|[${LEFT_TO_RIGHT}]`);

/** A text without tags, character references and letters of no width. */
const stripHtmlTags = (text: string) =>
  text
    .replace(/<[^>]*(>|$)/g, (tag, end) => (end ? ' ' : tag))
    .replace(/&[a-z0-9#]+;/gi, ' ')
    .replace(/[\u200B-\u200D\uFEFF]/g, '');

/** Whether a text reads from the right, which its first letter tells; so does one without letters. */
export function isRtlText(text = ''): boolean {
  const letter = FIRST_LETTER.exec(stripHtmlTags(text));
  return !letter || letter[1] !== undefined;
}

export const getTextDirection = (text?: string): Direction => (isRtlText(text) ? 'rtl' : 'ltr');
export const getTextAlign = (text?: string) => (isRtlText(text) ? 'right' : 'left');

export function isHtml(text = ''): boolean {
  const start = text.search(/<[a-z]/i);
  return start !== -1 && text.includes('>', start);
}
