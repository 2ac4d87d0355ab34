/*
 * Turns a count of bytes into a Persian text in kilobytes, megabytes or gigabytes.
 */
import { toPersianNumbers } from '#/core/digits';

/** "۲.۵ مگابایت", with as many digits as one looks at. */
export function formatDownloadedSize(bytes = 0): string {
  // Missing, infinite and negative sizes all count as zero.
  const megabytes = Number.isFinite(bytes) ? Math.max(0, bytes) / 1024 ** 2 : 0;
  if (megabytes === 0) return '۰ مگابایت';
  // 1536 bytes are 1.5 kilobytes, which round to 2.
  if (megabytes < 1) return toPersianNumbers(`${Math.round(megabytes * 1024)} کیلوبایت`);
  if (megabytes >= 1024) return toPersianNumbers(`${toTenths(megabytes / 1024)} گیگابایت`);
  const size = megabytes >= 10 ? Math.round(megabytes) : toTenths(megabytes);
  return toPersianNumbers(`${size} مگابایت`);
}

const toTenths = (size: number) => Math.round(size * 10) / 10;
