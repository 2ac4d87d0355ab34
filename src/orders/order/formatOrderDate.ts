import type { Order } from '#/core/records/Order';
import { persianDate } from '#/core/time/persianDate';
import { twoDigits } from '#/core/time/twoDigits';

const LAST_JALALI_YEAR = 1700;

/** "۱۵ فروردین ۱۴۰۲", or "" for an order without a date. */
export function formatOrderDate({ date_time, created_at }: Order): string {
  const { year, month, day } = date_time?.date?.jalali ?? {};
  // Some orders carry a Gregorian date here.
  const isJalali = Number(year) <= LAST_JALALI_YEAR;
  const date = [year, twoDigits(Number(month)), twoDigits(Number(day))].join('/');
  return (isJalali && persianDate(date)) || persianDate(created_at);
}
