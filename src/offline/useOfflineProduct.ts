import { use, useEffect } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { lessonsOf } from '#/core/product/lessonsOf';
import { courseOfReply } from '#/core/records/Course';
import { type RequestOptions, useRequest } from '#/core/requests/useRequest';
import { OfflineContext } from './OfflineContext';
import { withLocalLinks } from './records/lessonLinks';
import { useOfflineData } from './useOfflineData';

interface Failure {
  message?: string;
  /** No reply came. */
  request?: boolean;
}

/**
 * A course that may be on the device. Its downloaded copy comes first and follows the server's; with
 * one, a missing connection doesn't show.
 */
export function useOfflineProduct(productId: number | string, options?: RequestOptions) {
  const { addToDownloadQueue, updateProduct, removeLesson, removeCourse } = use(OfflineContext);
  const { data: reply, error, mutate } = useRequest(courseApi.product(productId), options);
  const online = courseOfReply(reply);
  // A page may have been opened by the course's sku; downloads go by its id.
  const id = String(online?.product.id ?? productId);
  const stored = useOfflineData((db) => db.getProduct(id));
  const isProductCached = stored !== null;

  useEffect(() => {
    if (online) updateProduct(online);
  }, [online, isProductCached]);

  const failure: Failure | undefined = error ?? (online ? undefined : reply);
  return {
    data: stored ? withLocalLinks(stored) : online,
    isProductCached,
    isLoading: !stored && !reply && !error,
    error: stored ? undefined : failure,
    mutate,
    downloadLesson(lessonId: number) {
      const course = stored?.product ?? online;
      const lesson = course && lessonsOf(course).find((one) => one.id === lessonId);
      if (lesson) addToDownloadQueue(course, lesson);
    },
    removeLesson: (lessonId: number) => removeLesson(id, lessonId),
    removeCourse: () => removeCourse(id),
  };
}
