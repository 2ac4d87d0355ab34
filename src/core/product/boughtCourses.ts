import { useSWRConfig } from 'swr';
import { courseApi } from '#/core/api/courseApi';
import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { Course } from '#/core/records/Course';
import type { ProductCard } from '#/core/records/ProductCard';
import { noteChange } from '#/core/requests/cacheKeys';
import { noteOwnCourseChange } from './ownCourseChanges';

/** What was paid in this run of the app. Lists keep their records, which still sell it. */
const boughtCourses = createRunMemory<true>();

const keyOf = (userId: number | null, productId: number) => `${userId} ${productId}`;

/** As far as this run of the app knows. */
export const isBought = (userId: number | null, productId: number) =>
  boughtCourses.get(keyOf(userId, productId)) === true;

/**
 * For what was paid outside the app, where courses, lists and credit are still as before. On a slow
 * network the server's word on them comes late: nothing that was paid is for sale meanwhile.
 */
export function useNoteBoughtCourses() {
  const { userId } = useAuth();
  const { mutate } = useSWRConfig();
  return (productIds: readonly number[]) => {
    noteChange();
    for (const id of productIds) {
      boughtCourses.set(keyOf(userId, id), true);
      noteOwnCourseChange(id);
      mutate(courseApi.product(id).requestCache.key(), asBought, { revalidate: false });
    }
  };
}

const asBought = (course?: ApiResponse<Course>) =>
  course?.user && { ...course, user: { ...course.user, is_buy: true } };

/** A list's record of a course, which the user may have bought since. */
export function useOwnCard(card: ProductCard): ProductCard {
  const { userId } = useAuth();
  const isBought = boughtCourses.useValue(keyOf(userId, card.id));
  return isBought && !card.is_buy ? { ...card, is_buy: true } : card;
}
