import type { ProductDuration } from '#/core/records/Product';
import { twoDigits } from '#/core/time/twoDigits';
import { t } from '#/texts/t';

/** A length given as a record, a number of minutes or a text "h:mm". */
type Length = ProductDuration | number | string | null | undefined;

/** "2 ساعت و 05 دقیقه", only the rounded hours, or "02:05" without words. */
export function getDuration(length: Length, withWords = true, roundedOnly = false): string {
  const { hours = 0, minutes = 0, rounded_in_hour = 0 } = partsOf(length);
  if (!withWords) return `${twoDigits(hours)}:${twoDigits(minutes)}`;
  if (roundedOnly) return t('course.hour', { n: rounded_in_hour });
  if (minutes <= 0) return hours > 0 ? t('course.hour', { n: hours }) : '';
  const hourPart = hours > 0 ? t('course.hourAnd', { n: hours }) : '';
  return `${hourPart} ${twoDigits(minutes)} ${t('course.minutes')}`;
}

function partsOf(length: Length): ProductDuration {
  if (length !== null && typeof length === 'object') return length;
  const text = String(length ?? 0);
  if (text.includes(':')) {
    const [hours = 0, minutes = 0] = text.split(':').map((part) => Number.parseInt(part, 10) || 0);
    return { hours, minutes };
  }
  const total = Number(text) || 0;
  return { hours: Math.floor(total / 60), minutes: total % 60 };
}
