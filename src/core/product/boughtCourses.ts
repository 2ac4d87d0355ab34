import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import type { ProductCard } from '#/core/records/ProductCard';
import { noteOwnCourseChange } from './ownCourseChanges';

/** What was paid in this run of the app. Lists keep their records, which still sell it. */
const boughtCourses = createRunMemory<true>();

const keyOf = (userId: number | null, productId: number) => `${userId} ${productId}`;

export function noteBoughtCourse(userId: number | null, productId: number) {
  boughtCourses.set(keyOf(userId, productId), true);
  noteOwnCourseChange(productId);
}

/** A list's record of a course, which the user may have bought since. */
export function useOwnCard(card: ProductCard): ProductCard {
  const { userId } = useAuth();
  const isBought = boughtCourses.useValue(keyOf(userId, card.id));
  return isBought && !card.is_buy ? { ...card, is_buy: true } : card;
}
