/*
 * Makes a complete product record from an id alone; `details` is spread last, so it can replace
 * any field, the picture included.
 */
import type { ProductCard } from '#/core/records/ProductCard';

/**
 * Encoding keeps the `%` signs of `hsl()` from being read as escapes. Hues go round at 360: id 8
 * gives 376, which is 16.
 */
const picture = (hue: number) =>
  `data:image/svg+xml,${encodeURIComponent(`<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 16 9"><rect width="16" height="9" fill="hsl(${hue},55%,38%)"/><circle cx="12" cy="2" r="4" fill="hsl(${hue},60%,52%)"/><path d="M0 9L6 3l5 6z" fill="hsl(${hue},60%,70%)"/></svg>`)}`;

/** A course's record with a picture of its own colour. */
export const sampleCard = (id: number, details: Partial<ProductCard> = {}): ProductCard => ({
  id,
  title: 'آموزش برنامه‌نویسی پایتون از پایه تا ساخت نخستین پروژه',
  status: 'published',
  price: 1_500_000,
  hasCertificate: true,
  instructors: [{ first_name: 'مریم', last_name: 'احمدی' }],
  duration: { hours: 12, minutes: 30, in_minutes: 750, rounded_in_hour: 13 },
  png_image: picture(id * 47),
  ...details,
});
