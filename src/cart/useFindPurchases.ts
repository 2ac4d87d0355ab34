import { useAuth } from '#/core/auth/useAuth';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { useLatestCallback } from '#/core/useLatestCallback';
import { listStorePurchases } from '#/platform/storeBilling';
import { logStoreFailure } from './logStoreFailure';
import { keepListedPurchase } from './unconfirmedPurchases';
import { useConfirmPurchases } from './useConfirmPurchases';

/**
 * Has all purchases confirmed, also what only the store knows of: the app may have ended on the store's
 * screens, after the payment, or its answer may have been lost with them.
 */
export function useFindPurchases(): () => Promise<void> {
  const { isLoggedIn, userId } = useAuth();
  const confirmPurchases = useConfirmPurchases();

  return useLatestCallback(async () => {
    // CafeBazaar refuses its list to whoever isn't signed in there, and lets them sign in to buy.
    if (IS_IN_APP_STORE && isLoggedIn) await keepStorePurchases(userId).catch(logStoreFailure);
    await confirmPurchases();
  });
}

async function keepStorePurchases(userId: number | null) {
  for (const { payload, token } of await listStorePurchases()) {
    const orderId = Number(payload.split('-').at(-1));
    if (orderId) keepListedPurchase(userId, orderId, token);
  }
}
