export type TextDirection = 'rtl' | 'ltr';

const RIGHT_TO_LEFT = '\u0600-\u06FF\u0750-\u077F\u08A0-\u08FF\uFB50-\uFDFF\uFE70-\uFEFF';
const FIRST_DECISIVE = new RegExp(`[${RIGHT_TO_LEFT}A-Za-z]`);

/** The way its first letter runs; digits and signs decide nothing. Persian digits are letters here. */
export function detectTextDirection(text: string): TextDirection {
  const [first] = FIRST_DECISIVE.exec(text.trim()) ?? [];
  return first && /[A-Za-z]/.test(first) ? 'ltr' : 'rtl';
}
