/*
 * Loads a course and notes the visit to it once its product id is known.
 */
import { useNoteVisit } from '#/core/product/useNoteVisit';
import { useOfflineProduct } from '#/offline/useOfflineProduct';

export function useBoughtCourse(productId: number | string) {
  const { data: course, error: failure, reload } = useOfflineProduct(productId);
  useNoteVisit(course?.product.id);
  return { course, failure, reload };
}
