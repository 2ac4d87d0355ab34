import { isValidJalaaliDate, jalaaliToDateObject } from 'jalaali-js';
import { toEnglishNumbers } from '#/core/digits';
import { PERSIAN_MONTHS } from './persianMonths';

/** A moment as the platform may send it: a date, milliseconds since 1970 or a text. */
export type DateValue = Date | number | string | null | undefined;

const LAST_JALALI_YEAR = 1700;

const DATE_AND_TIME =
  /^(\d{4})[-/](\d{2})[-/](\d{2})(?:[T ]+(\d{2}):(\d{2})(?::(\d{2})(?:\.\d+)?)?(Z|[+-]\d{2}:?\d{2})?)?/;
const DAY_IN_WORDS = /^(\d{1,2})\s+(\S+)\s+(\d{4})$/;

/**
 * The moment that a value names, or null. Years up to 1700 are Jalali. A text without a time zone
 * is local time. Engines disagree on every form but one, so none of this is left to `Date`.
 */
export function readDate(value: DateValue): Date | null {
  if (typeof value === 'number' || value instanceof Date) {
    const date = new Date(value);
    return Number.isNaN(date.getTime()) ? null : date;
  }
  const text = toEnglishNumbers(String(value ?? '')).trim();
  return readDayInWords(text) ?? readDateAndTime(text);
}

function readDateAndTime(text: string): Date | null {
  const parts = DATE_AND_TIME.exec(text);
  if (!parts) return null;
  const [year = 0, month = 0, day = 0, hours = 0, minutes = 0, seconds = 0] = parts
    .slice(1, 7)
    .map((part) => Number(part ?? 0));
  if (hours > 23 || minutes > 59 || seconds > 59) return null;

  const date =
    (year <= LAST_JALALI_YEAR && jalaliDay(year, month, day)) || gregorianDay(year, month, day);
  if (!date) return null;
  date.setHours(hours, minutes, seconds);
  const zone = parts[7];
  return zone ? inZone(date, zone) : date;
}

/** "15 فروردین 1402"; with a Gregorian year, its first day of that Jalali name. */
function readDayInWords(text: string): Date | null {
  const [, day, monthName = '', year] = DAY_IN_WORDS.exec(text) ?? [];
  const month = PERSIAN_MONTHS.indexOf(monthName) + 1;
  if (month === 0) return null;
  if (Number(year) <= LAST_JALALI_YEAR) return jalaliDay(Number(year), month, Number(day));
  return (
    [Number(year) - 622, Number(year) - 621]
      .map((jalaliYear) => jalaliDay(jalaliYear, month, Number(day)))
      .find((date) => date?.getFullYear() === Number(year)) ?? null
  );
}

const jalaliDay = (year: number, month: number, day: number) =>
  isValidJalaaliDate(year, month, day) ? jalaaliToDateObject(year, month, day) : null;

function gregorianDay(year: number, month: number, day: number) {
  const date = new Date(year, month - 1, day);
  return date.getMonth() === month - 1 && date.getDate() === day ? date : null;
}

/** The moment at which clocks in a zone, "Z" or "+03:30", show what the date shows here. */
function inZone(date: Date, zone: string) {
  const [, sign, hours = 0, minutes = 0] = /([+-])(\d{2}):?(\d{2})/.exec(zone) ?? [];
  const offset = (Number(hours) * 60 + Number(minutes)) * (sign === '-' ? -1 : 1);
  return new Date(date.getTime() - (date.getTimezoneOffset() + offset) * 60_000);
}
