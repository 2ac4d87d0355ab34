import { use, useEffect } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { trustCourse } from '#/core/product/watchedLessons';
import { courseOfReply } from '#/core/records/Course';
import { useAwaited } from '#/core/requests/useAwaited';
import { OfflineContext } from './OfflineContext';
import { withLocalLinks } from './records/lessonLinks';
import { useOfflineData } from './useOfflineData';

/**
 * A course that may be on the device. Its downloaded copy comes first and follows the server's; with
 * one, a missing connection doesn't show.
 */
export function useOfflineProduct(productId: number | string) {
  const { updateProduct, forgetLostLessons } = use(OfflineContext);
  const [online = null, request] = useAwaited(courseApi.product(productId), courseOfReply);
  // A page may have been opened by the course's sku; downloads go by its id.
  const id = String(online?.product.id ?? productId);
  const stored = useOfflineData((db) => db.getProduct(id));
  const isProductCached = stored !== null;

  useEffect(() => {
    forgetLostLessons(id).catch((error) => console.warn('A lesson without a file stays', error));
  }, [id]);

  useEffect(() => {
    if (!online) return;
    // A file that can't be removed now goes with the next start.
    updateProduct(online).catch((error) => console.warn('A lesson stays', error));
    trustCourse(online);
  }, [online, isProductCached]);

  return {
    data: stored ? withLocalLinks(stored) : online,
    isLoading: !stored && request.isLoading,
    error: stored ? undefined : (request.failure ?? request.renewalFailure),
    reload: request.reload,
    mutate: request.mutate,
  };
}
