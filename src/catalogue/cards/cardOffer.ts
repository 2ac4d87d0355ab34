/*
 * Decides from a course and the subscription which action, price and badge a card shows. For the
 * action and the price, access is checked first, then status and price; null means that there is
 * nothing to show. The functions hold no state and share isStarted, so the action and the progress
 * agree.
 */
import { getUnpublishedProductFooterLabelKey } from '#/core/product/getUnpublishedProductFooterLabelKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { canStudy, getProgress, isPaid, isPublished } from './courseFacts';
import { getReduction, getSale } from './sale';

type CardAction = 'continue' | 'start' | 'startFree' | 'addToCart';

export type CardPrice =
  | { kind: 'progress'; percent: number }
  | { kind: 'awaited'; labelKey: 'course.comingSoon' | 'course.status.publishing' }
  | { kind: 'free'; fullPrice?: number }
  | { kind: 'price'; price: number; fullPrice?: number };

/**
 * Needs both a purchase and a progress that rounds above 0, so a subscriber who watched 20 percent
 * without buying has not started in this sense.
 */
export const isStarted = (course: ProductCard) => Boolean(course.is_buy) && getProgress(course) > 0;

/** The one thing that the user can do with a course from its card. */
export function getCardAction(
  course: ProductCard,
  isSubscriptionActive: boolean,
): CardAction | null {
  if (canStudy(course, isSubscriptionActive)) return isStarted(course) ? 'continue' : 'start';
  if (isPublished(course) && course.price === 0) return 'startFree';
  return isPaid(course) ? 'addToCart' : null;
}

/** What stands beside the action. */
export function getCardPrice(course: ProductCard, isSubscriptionActive: boolean): CardPrice | null {
  if (canStudy(course, isSubscriptionActive)) {
    if (isStarted(course)) return { kind: 'progress', percent: getProgress(course) };
    // A paid course at 100,000 under a subscription gives free with that full price while its
    // progress is 0, and null after that.
    const isCovered = isSubscriptionActive && isPaid(course) && getProgress(course) === 0;
    return isCovered ? { kind: 'free', fullPrice: course.price } : null;
  }
  // The stage comes before the price, so an unpublished course at 0 is awaited and not free.
  const labelKey = getUnpublishedProductFooterLabelKey(course.status);
  if (labelKey) return { kind: 'awaited', labelKey };
  if (course.price === 0) return { kind: 'free' };
  const sale = getSale(course);
  // A null from getSale passes through. A discount to 80,000 gives a price of 80,000 with a
  // fullPrice of 100,000.
  return sale && { kind: 'price', ...sale };
}

/** "25%" or the name of a campaign, for those who would pay. */
export function getReductionBadge(
  course: ProductCard,
  isSubscriptionActive: boolean,
): string | null {
  if (course.is_buy || isSubscriptionActive || !isPaid(course)) return null;
  const reduction = getReduction(course);
  // The number 20 becomes 20%, while the name of a campaign or null is returned as it is.
  return typeof reduction === 'number' ? `${reduction}%` : reduction;
}
