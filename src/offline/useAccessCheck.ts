import { use, useEffect } from 'react';
import { userApi } from '#/core/api/userApi';
import { accepted } from '#/core/http/accepted';
import { OfflineContext } from './OfflineContext';

/** Removes downloaded courses that the user may no longer open. The first screen doesn't wait for it. */
export function useAccessCheck() {
  const { userId, db, removeCourse } = use(OfflineContext);

  useEffect(() => {
    if (userId === null) return;
    let checkedIds: string | undefined;
    const removeLost = async (ids: number[]) => {
      const reply = accepted(await userApi.getInvalidSavedProducts(ids).fetchInBackground());
      for (const id of reply.invalid_product_ids ?? []) await removeCourse(String(id));
    };
    const check = () => {
      const ids = Object.keys(db.getLessonIds()).map(Number);
      if (ids.join() === checkedIds) return;
      checkedIds = ids.join();
      // A failed check leaves the downloads as they are; the next change asks again.
      removeLost(ids).catch(() => {
        checkedIds = undefined;
      });
    };
    check();
    return db.subscribe(check);
  }, [userId, db, removeCourse]);
}
