import { useAuth } from '#/core/auth/useAuth';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { useLatestCallback } from '#/core/useLatestCallback';
import { listStorePurchases } from '#/platform/storeBilling';
import { logStoreFailure } from './logStoreFailure';
import { keepListedPurchase } from './unconfirmedPurchases';
import { useConfirmPurchases } from './useConfirmPurchases';

/**
 * Has all purchases confirmed, also what only the store knows of: the app may have ended on the store's
 * screens, after the payment, or its answer may have been lost with them. False when the store doesn't tell.
 */
export function useFindPurchases(): () => Promise<boolean> {
  const { isLoggedIn, userId } = useAuth();
  const confirmPurchases = useConfirmPurchases();

  return useLatestCallback(async () => {
    const isTold = !IS_IN_APP_STORE || !isLoggedIn || (await keepStorePurchases(userId));
    await confirmPurchases();
    return isTold;
  });
}

async function keepStorePurchases(userId: number | null): Promise<boolean> {
  const purchases = await listStorePurchases().catch(logStoreFailure);
  if (!purchases) return false;
  for (const { payload, token } of purchases) {
    const orderId = Number(payload.split('-').at(-1));
    if (orderId) keepListedPurchase(userId, orderId, token);
  }
  return true;
}
