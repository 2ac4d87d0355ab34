import { toJalaali } from 'jalaali-js';
import { toEnglishNumbers } from '#/core/digits';
import { PERSIAN_MONTHS } from '#/core/time/persianMonths';
import { twoDigits } from '#/core/time/twoDigits';

/** A day of the Jalali calendar, each part as it is listed below; "" for what is missing. */
export interface DateParts {
  year: string;
  month: string;
  day: string;
}

const toItem = (id: string) => ({ id, title: id });

/** This year and the 99 before it. */
export const years = Array.from({ length: 100 }, (_, age) =>
  toItem(String(toJalaali(new Date()).jy - age)),
);

export const months = PERSIAN_MONTHS.map((title, index) => ({ id: twoDigits(index + 1), title }));

/** The last month has a thirtieth day in leap years only, but is offered with it. */
export const days = (month: string) =>
  Array.from({ length: Number(month) <= 6 ? 31 : 30 }, (_, index) => toItem(twoDigits(index + 1)));

/** Reads "1402/07/1"; the platform may leave out the zeros. */
export function readParts(date = ''): DateParts {
  const [year = '', month, day] = toEnglishNumbers(date).split('/');
  return {
    year,
    month: month ? twoDigits(Number(month)) : '',
    day: day ? twoDigits(Number(day)) : '',
  };
}

/** "مهر ۱۴۰۲", or nothing for what names no month. */
export function writeMonth(date?: string): string {
  const { year, month } = readParts(date);
  const title = months.find(({ id }) => id === month)?.title;
  return title ? `${title} ${year}` : '';
}

export function isBefore(one: string, other: string): boolean {
  const [first, second] = [one, other].map((date) => Object.values(readParts(date)).join(''));
  return String(first) < String(second);
}
