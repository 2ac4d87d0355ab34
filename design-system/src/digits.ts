const PERSIAN_DIGITS = '۰۱۲۳۴۵۶۷۸۹';

/** A number in groups of three: 17000 gives '17,000'. What is no number comes back as it is. */
export function ThousandSeparator(value: number, withSlashes?: boolean): string;
export function ThousandSeparator<Other>(
  value: number | Other,
  withSlashes?: boolean,
): string | Other;
export function ThousandSeparator(value: unknown, withSlashes = false) {
  if (typeof value !== 'number') return value;
  return String(value).replace(/(?<!\.\d*)\B(?=(\d{3})+(?!\d))/g, withSlashes ? '/' : ',');
}

export function toPersianDigits(text: string): string;
export function toPersianDigits(text: string | undefined): string | undefined;
export function toPersianDigits(text: string | undefined) {
  return replaceIn(text, /[0-9]/g, (digit) => PERSIAN_DIGITS[Number(digit)] ?? digit);
}

export function toEnglishDigits(text: string): string;
export function toEnglishDigits(text: string | undefined): string | undefined;
export function toEnglishDigits(text: string | undefined) {
  return replaceIn(text, /[۰-۹]/g, (digit) => String(PERSIAN_DIGITS.indexOf(digit)));
}

/** A server may send a number where a text was agreed on. */
const replaceIn = (text: string | undefined, digits: RegExp, change: (digit: string) => string) =>
  text == null ? text : String(text).replace(digits, change);
