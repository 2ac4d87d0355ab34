/*
 * Puts the length of a course into words. The type is looked at before the units, so a text or an
 * exam gives null even when it has a duration.
 */
import { getDuration } from '#/core/product/getDuration';
import type { Product } from '#/core/records/Product';
import { t } from '#/texts/t';

/** "12 ساعت آموزش ویدئویی"; null for what is read and not watched. */
export function getVideoLength({
  attribute_type: type,
  duration,
}: Pick<Product, 'attribute_type' | 'duration'>): string | null {
  const { hours = 0, in_minutes = 0, rounded_in_hour = 0 } = duration ?? {};
  // A duration without positive hours or minutes counts as none, so no text ever says zero.
  if (type === 'text' || type === 'exam' || (hours <= 0 && in_minutes <= 0)) return null;
  if (type === 'podcast') return t('product.contentPodcastTime', { n: getDuration(duration) });
  // `hours` only picks the unit; the number shown is the rounded one. 12 hours with 750 minutes,
  // rounded to 13, reads as 13 hours; 0 hours with 40 minutes reads as 40 minutes.
  return hours > 0
    ? t('course.videoLessonsDuration_hours', { n: rounded_in_hour })
    : t('course.videoLessonsDuration_minutes', { n: in_minutes });
}
