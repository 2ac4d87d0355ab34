import { toJalaali } from 'jalaali-js';
import { toPersianNumbers } from '#/core/digits';
import { PERSIAN_MONTHS } from './persianMonths';
import { type DateValue, readDate } from './readDate';
import { twoDigits } from './twoDigits';

/** "۱۵ فروردین ۱۴۰۲", or nothing for what is no date. */
export const persianDate = (value: DateValue) => format(value, longDate);

/** "۱۴۰۲/۰۱/۱۵" */
export const persianShortDate = (value: DateValue) =>
  format(value, (date) => {
    const { jy, jm, jd } = toJalaali(date);
    return `${jy}/${twoDigits(jm)}/${twoDigits(jd)}`;
  });

/** " ۱۰:۳۰", which follows a date. */
export const showTime = (value: DateValue) => format(value, (date) => ` ${clock(date)}`);

/** "۱۵ فروردین ۱۴۰۲  ۱۰:۳۰"; a text that is no date is shown as it came. */
export const formatPersianDateTime = (value: DateValue) =>
  format(value, (date) => `${longDate(date)}  ${clock(date)}`) ||
  toPersianNumbers(String(value ?? ''));

function format(value: DateValue, write: (date: Date) => string) {
  const date = readDate(value);
  try {
    return date ? toPersianNumbers(write(date)) : '';
  } catch {
    // The calendar is worked out for some thousand years; a server's "for ever" may lie beyond.
    return '';
  }
}

function longDate(date: Date) {
  const { jy, jm, jd } = toJalaali(date);
  return `${jd} ${PERSIAN_MONTHS[jm - 1]} ${jy}`;
}

const clock = (date: Date) => `${twoDigits(date.getHours())}:${twoDigits(date.getMinutes())}`;
