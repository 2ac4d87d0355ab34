/**
 * Spells a whole number from 0 to 100 in Persian: below 20 by its own word, from there by its ten
 * and, unless that is zero, its unit.
 */
const UNITS = [
  'صفر',
  'یک',
  'دو',
  'سه',
  'چهار',
  'پنج',
  'شش',
  'هفت',
  'هشت',
  'نه',
  'ده',
  'یازده',
  'دوازده',
  'سیزده',
  'چهارده',
  'پانزده',
  'شانزده',
  'هفده',
  'هجده',
  'نوزده',
];
const TENS = ['', 'ده', 'بیست', 'سی', 'چهل', 'پنجاه', 'شصت', 'هفتاد', 'هشتاد', 'نود', 'صد'];

/** A whole number up to a hundred in words. */
export function convertToPersianDigitName(n: number): string {
  // Put as a negation so that NaN, which fails both comparisons, gets the message too.
  if (!(n >= 0 && n <= 100)) return 'عدد وارد شده معتبر نیست';
  if (n < 20) return UNITS[n] ?? '';
  const tens = TENS[Math.floor(n / 10)] ?? '';
  return n % 10 === 0 ? tens : `${tens} و ${UNITS[n % 10]}`;
}
