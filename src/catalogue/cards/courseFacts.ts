import { getFullName } from '#/core/getFullName';
import type { ProductCard } from '#/core/records/ProductCard';
import { t } from '#/texts/t';

type Offer = Pick<ProductCard, 'status' | 'price' | 'is_buy'>;

export const isPublished = ({ status }: Offer) => status === 'published';

export const isPaid = (course: Offer) => isPublished(course) && (course.price ?? 0) > 0;

/** Whether the user may study the course: it is theirs, or their subscription covers it. */
export const canStudy = (course: Offer, isSubscriptionActive: boolean) =>
  Boolean(course.is_buy) || (isSubscriptionActive && isPaid(course));

/** The shortest title that the platform gives. */
export const getCardTitle = ({ title_short, ext_title_short, title }: ProductCard) =>
  title_short?.trim() || ext_title_short?.trim() || title;

export const getInstructorName = ({ instructors }: ProductCard) =>
  getFullName(instructors?.[0] ?? {});

/** "12 ساعت" or "40 دقیقه"; '' when unknown. */
export function getLength({ duration }: ProductCard): string {
  if (!duration?.in_minutes) return '';
  return duration.rounded_in_hour
    ? t('course.hour', { n: duration.rounded_in_hour })
    : t('course.minutesN', { n: duration.minutes ?? 0 });
}

const toWholePercent = (watched = 0) => Math.round(Math.min(Math.max(watched, 0), 100));

/** How much of the course the user has watched, in whole percent. */
export const getProgress = ({ watchTime_Percent }: ProductCard) =>
  toWholePercent(watchTime_Percent);

/** Lists name this flag in two ways. */
export const hasCertificate = (course: ProductCard) =>
  Boolean(course.hasCertificate || course.has_certificate);

/** The lists of a user's own courses have a field of their own for it, where 0 is a value too. */
export const getOwnProgress = ({ watch_percent, watchTime_Percent }: ProductCard) =>
  toWholePercent(watch_percent ?? watchTime_Percent);
