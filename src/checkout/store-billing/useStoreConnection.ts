import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { getUnconfirmedPurchases, keepPurchase } from '#/cart/unconfirmedPurchases';
import { useAuth } from '#/core/auth/useAuth';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { useLatestCallback } from '#/core/useLatestCallback';
import { connectStore, disconnectStore, listStorePurchases } from '#/platform/storeBilling';
import { logStoreFailure } from './logStoreFailure';

/** How a store says that it can't sell on this phone. */
const ABSENCE = /NotFoundException|Billing Unavailable/;

/** Keeps the billing of the store open that the app came from, as long as the checkout is. */
export function useStoreConnection() {
  const { isLoggedIn, userId } = useAuth();
  const [storeIsNotInstalled, setStoreIsNotInstalled] = useState(false);

  const connect = useLatestCallback(async () => {
    const isReady = await openStore(userId);
    setStoreIsNotInstalled(!isReady);
    return isReady;
  });

  useEffect(() => {
    if (!IS_IN_APP_STORE || !isLoggedIn) return;
    connect().catch(logStoreFailure);
    return () => {
      disconnectStore().catch(logStoreFailure);
    };
  }, [isLoggedIn, connect]);

  useEffect(() => {
    if (!storeIsNotInstalled) return;
    // Whoever has installed it, as they were asked to, comes back to pay.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') connect().catch(logStoreFailure);
    });
    return () => returns.remove();
  }, [storeIsNotInstalled, connect]);

  return {
    storeIsNotInstalled,
    /**
     * Whether the store can sell. For each payment anew: a phone ends a store that nobody looks at, and its
     * billing then answers no more.
     */
    connect,
  };
}

/** False when the phone lacks the store, or the store its billing. */
async function openStore(userId: number | null): Promise<boolean> {
  const isReady = await connectStore().catch((failure: Error) => {
    if (ABSENCE.test(failure.message)) return false;
    throw failure;
  });
  if (isReady) await keepStorePurchases(userId).catch(logStoreFailure);
  return isReady;
}

/** The app may have ended in the store's screens, after the payment. */
async function keepStorePurchases(userId: number | null) {
  const known = getUnconfirmedPurchases(userId).map(({ orderId }) => orderId);
  for (const { payload, token } of await listStorePurchases()) {
    const orderId = Number(payload.split('-').at(-1));
    if (orderId && !known.includes(orderId))
      keepPurchase(userId, { orderId, token, courseIds: [] });
  }
}
