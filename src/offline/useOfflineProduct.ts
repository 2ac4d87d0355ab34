import { use, useEffect } from 'react';
import { courseApi } from '#/core/api/courseApi';
import { courseOfReply } from '#/core/records/Course';
import { useRequest } from '#/core/requests/useRequest';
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
export function useOfflineProduct(productId: number | string) {
  const { updateProduct } = use(OfflineContext);
  const { data: reply, error, mutate } = useRequest(courseApi.product(productId));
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
    isLoading: !stored && !reply && !error,
    error: stored ? undefined : failure,
    mutate,
  };
}
