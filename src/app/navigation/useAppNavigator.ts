import { useEffect } from 'react';
import { useCart } from '#/cart/CartContext';
import { commonApi } from '#/core/api/commonApi';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { useRequest } from '#/core/requests/useRequest';
import { storage } from '#/core/storage';
import { useOfflineProducts } from '#/offline/useOfflineProducts';
import { requestReview } from '#/platform/review';

const MINUTES_BEFORE_REVIEW = 15;

/** What the app does in the background while it is open. */
export function useAppNavigator() {
  useReviewPrompt();
  useAccessCheck();
}

/** Asks for a review once someone knows the app; the store decides how often it really shows. */
function useReviewPrompt() {
  const { isLoggedIn } = useAuth();
  const { isPlaying } = useCart();
  const { data: layout } = useRequest(commonApi.layout());

  useEffect(() => {
    const knowsTheApp =
      storage.getUsageTime() >= MINUTES_BEFORE_REVIEW && storage.getWatchedVide() >= 1;
    if (!isLoggedIn || isPlaying || !knowsTheApp) return;
    requestReview().catch((error) => console.debug('Review prompt failed', error));
  }, [isLoggedIn, isPlaying, layout]);
}

/** Removes downloaded courses that the user may no longer open. */
function useAccessCheck() {
  const { isLoggedIn } = useAuth();
  const { items, removeCourse } = useOfflineProducts();

  useEffect(() => {
    if (!isLoggedIn) return;
    const check = async () => {
      const ids = items.flatMap(({ product }) => product?.product.id ?? []);
      const reply = await userApi.getInvalidSavedProducts(ids).fetchInBackground();
      for (const id of reply.invalid_product_ids ?? []) await removeCourse(String(id));
    };
    // A failed check leaves the downloads as they are; the next change asks again.
    check().catch(() => {});
  }, [isLoggedIn, items]);
}
