import { use, useEffect } from 'react';
import { userApi } from '#/core/api/userApi';
import { OfflineContext } from './OfflineContext';
import { useOfflineData } from './useOfflineData';

/** Removes downloaded courses that the user may no longer open. */
export function useAccessCheck() {
  const { userId, removeCourse } = use(OfflineContext);
  const productIds = useOfflineData((db) => Object.keys(db.getLessonIds()).join());

  useEffect(() => {
    if (userId === null) return;
    const check = async () => {
      const ids = productIds.split(',').filter(Boolean).map(Number);
      const reply = await userApi.getInvalidSavedProducts(ids).fetchInBackground();
      for (const id of reply.invalid_product_ids ?? []) await removeCourse(String(id));
    };
    // A failed check leaves the downloads as they are; the next change asks again.
    check().catch(() => {});
  }, [userId, productIds]);
}
