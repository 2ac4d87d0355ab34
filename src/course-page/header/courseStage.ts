import type { Product } from '#/core/records/Product';
import { readDate } from '#/core/time/readDate';
import { findText, t } from '#/texts/t';

const NEW_FOR = 14 * 24 * 3_600_000;

export function isNewlyPublished(
  { status, published_at }: Pick<Product, 'status' | 'published_at'>,
  now = Date.now(),
): boolean {
  const publishedAt = readDate(published_at)?.getTime();
  if (status !== 'published' || publishedAt === undefined) return false;
  return publishedAt <= now && now - publishedAt <= NEW_FOR;
}

/** How far an unpublished course is; the platform may name stages that have no text of their own. */
export const getStageText = (stage: Product['progress_status']) =>
  findText(`course.status.${stage}`) ?? t('course.status.publishing');
