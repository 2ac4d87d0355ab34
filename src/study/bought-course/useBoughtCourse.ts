import { useNoteVisit } from '#/core/product/useNoteVisit';
import { useOfflineProduct } from '#/offline/useOfflineProduct';
import { raiseWatchPercent } from '../progress/raiseWatchPercent';

export function useBoughtCourse(productId: number | string) {
  const { data: course, error: failure, reload, mutate } = useOfflineProduct(productId);
  useNoteVisit(course?.product.id);
  return {
    course,
    failure,
    reload,
    raiseWatchPercent: (lessonId: number, percent: number) =>
      mutate((current) => current && raiseWatchPercent(current, lessonId, percent), {
        revalidate: false,
      }),
  };
}
