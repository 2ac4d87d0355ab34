const PERSIAN_DIGITS = '۰۱۲۳۴۵۶۷۸۹';

/** A number in groups of three: 17000 gives '17,000'. What is no number comes back as it is. */
export function ThousandSeparator<Other = never>(
  value: number | Other,
  withSlashes = false,
): string | Other {
  if (typeof value !== 'number') return value as Other;
  return String(value).replace(/(?<!\.\d*)\B(?=(\d{3})+(?!\d))/g, withSlashes ? '/' : ',');
}

export function toPersianDigits(text: string): string;
export function toPersianDigits(text: string | undefined): string | undefined;
export function toPersianDigits(text: string | undefined) {
  return text?.replace(/[0-9]/g, (digit) => PERSIAN_DIGITS[Number(digit)] ?? digit);
}

export function toEnglishDigits(text: string): string;
export function toEnglishDigits(text: string | undefined): string | undefined;
export function toEnglishDigits(text: string | undefined) {
  return text?.replace(/[۰-۹]/g, (digit) => String(PERSIAN_DIGITS.indexOf(digit)));
}
