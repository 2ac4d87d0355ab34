import { openLayers } from 'design-system/foundation';
import { useEffect } from 'react';
import { AppState } from 'react-native';
import { useCart } from '#/cart/CartContext';
import { useFindPurchases } from '#/cart/useFindPurchases';
import { commonApi } from '#/core/api/commonApi';
import { useAuth } from '#/core/auth/useAuth';
import { reportMissedWatchTimes } from '#/core/product/watchedLessons';
import { useRequest } from '#/core/requests/useRequest';
import { storage } from '#/core/storage';
import { unsentTexts } from '#/core/unsent/unsentTexts';
import { coursePageRoutes } from '#/course-page/routes';
import { useAccessCheck } from '#/offline/useAccessCheck';
import { subscribeToNetwork } from '#/platform/network';
import { requestReview } from '#/platform/review';
import { fetchScreensAhead } from '#/platform/screensAhead';

/** In which Home comes to stand. */
const START_TIME_MS = 1500;
const MINUTES_BEFORE_REVIEW = 15;

/** What the app does in the background while it is open. */
export function useAppNavigator() {
  useReviewPrompt();
  useAccessCheck();
  useScreensAhead();
  // An app store may have been paid for what the platform hasn't heard of yet.
  useCatchUp(useFindPurchases());
  useCatchUp(reportMissedWatchTimes);
}

/** Tells the platform what it has missed, at each start, on return and with a new connection. */
function useCatchUp(tellMissed: () => Promise<void>) {
  const { userId } = useAuth();
  useEffect(() => {
    const tell = () => void tellMissed().catch(() => {});
    tell();
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') tell();
    });
    const stopWatching = subscribeToNetwork(({ connected }) => {
      if (connected) tell();
    });
    return () => {
      returns.remove();
      stopWatching();
    };
  }, [userId, tellMissed]);
}

/** Has the code of other pages there before anybody waits for it, the most wanted first. */
function useScreensAhead() {
  useEffect(() => {
    const readAhead = async () => {
      await coursePageRoutes.ProductInfo.load();
      await fetchScreensAhead();
    };
    // What doesn't come without a connection is read when its page is opened.
    const timer = setTimeout(() => readAhead().catch(() => {}), START_TIME_MS);
    return () => clearTimeout(timer);
  }, []);
}

/** Asks for a review once someone knows the app; the store decides how often it really shows. */
function useReviewPrompt() {
  const { isLoggedIn } = useAuth();
  const { isPlaying } = useCart();
  const { data: layout } = useRequest(commonApi.layout());

  useEffect(() => {
    const knowsTheApp =
      storage.getUsageTime() >= MINUTES_BEFORE_REVIEW && storage.getWatchedVide() >= 1;
    // A video also stops for whoever begins to write, and must not make room for the store.
    const isBusy = isPlaying || openLayers.get().length > 0 || unsentTexts.hasAny();
    if (!isLoggedIn || isBusy || !knowsTheApp) return;
    requestReview().catch((error) => console.debug('Review prompt failed', error));
  }, [isLoggedIn, isPlaying, layout]);
}
