import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { logStoreFailure } from '#/cart/logStoreFailure';
import { IS_MYKET } from '#/core/http/editions';
import { isStoreReady } from '#/platform/storeBilling';
import { t } from '#/texts/t';

/** How a store says that it can't sell on this phone. */
const ABSENCE = /NotFoundException|Billing Unavailable/;

/** Whether the store that the app came from can sell here, as far as it was asked. */
export function useStorePresence() {
  const [storeIsNotInstalled, setStoreIsNotInstalled] = useState(false);

  /** Fails when the store doesn't answer: it may do so the next time. */
  async function checkStore() {
    const isReady = await isStoreReady().catch(readAbsence);
    setStoreIsNotInstalled(!isReady);
    return isReady;
  }

  useEffect(() => {
    if (!storeIsNotInstalled) return;
    // Whoever has installed it, as they were asked to, comes back to pay.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') checkStore().catch(() => {});
    });
    return () => returns.remove();
  }, [storeIsNotInstalled]);

  return { storeIsNotInstalled, checkStore };
}

function readAbsence(failure: Error): false {
  if (ABSENCE.test(failure.message)) return false;
  logStoreFailure(failure);
  throw new Error(
    t('cart.storeUnreachable', { store: t(IS_MYKET ? 'cart.myket' : 'cart.cafebazaar') }),
  );
}
