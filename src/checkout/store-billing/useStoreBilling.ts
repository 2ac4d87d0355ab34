import { useEffect } from 'react';
import { logStoreFailure } from '#/cart/logStoreFailure';
import { findUnconfirmedOrder, keepPurchase, wasPaidInStore } from '#/cart/unconfirmedPurchases';
import { useConfirmPurchases } from '#/cart/useConfirmPurchases';
import { useFindPurchases } from '#/cart/useFindPurchases';
import { cartApi } from '#/core/api/cartApi';
import { useAuth } from '#/core/auth/useAuth';
import { accepted } from '#/core/http/accepted';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { type HttpError, isCanceled } from '#/core/http/HttpError';
import { notePage } from '#/core/navigation/notePage';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useLatestCallback } from '#/core/useLatestCallback';
import { seal } from '#/platform/secrets';
import { buyInStore, type StorePurchase } from '#/platform/storeBilling';
import { t } from '#/texts/t';
import { getCheckoutAmounts } from '../payment/checkoutAmounts';
import { createStorePayment } from '../payment/paymentRequest';
import { useStorePresence } from './useStorePresence';

/** What a store wants to know of an order beside its product; the token is the platform's word on the price. */
export type DescribeOrder = (id: number, token: string) => Omit<StorePurchase, 'sku'>;

/** Pays an order through the billing of the store that the app came from. */
export function useStoreBilling(describeOrder: DescribeOrder) {
  const { isLoggedIn, userId } = useAuth();
  const navigation = useAppNavigation();
  const { storeIsNotInstalled, checkStore } = useStorePresence();
  const confirmPurchases = useConfirmPurchases();
  const findPurchases = useFindPurchases();

  /** What was bought before is settled first: it may still be in the cart. */
  const prepare = useLatestCallback(async () => {
    const isReady = await checkStore();
    if (isReady) await findPurchases();
    return isReady;
  });

  useEffect(() => {
    if (IS_IN_APP_STORE && isLoggedIn) prepare().catch(() => {});
  }, [isLoggedIn, prepare]);

  async function startPayment({ user = {}, products = [], financial }: CheckoutDetail) {
    const isInView = notePage();
    const courseIds = products.map(({ id }) => id);
    if (findUnconfirmedOrder(userId, { courseIds })) throw new Error(t('cart.isPaidAlready'));

    const { order_id: id = 0, info } = await cartApi
      .pay(createStorePayment(user))
      .fetch()
      .then(accepted)
      .catch(unlessRefused);
    const showResult = (status: 'success' | 'false') => {
      // Whoever has gone elsewhere meanwhile finds their page again beneath it.
      if (isInView()) navigation.replace('PaymentStatus', { status, id });
      else navigation.navigate('PaymentStatus', { status, id });
    };

    // Without a number no purchase could be tied to the order; one with nothing left to pay may stand.
    if (!id) return showResult(getCheckoutAmounts(financial).amount > 0 ? 'false' : 'success');
    // Nothing is left to pay.
    if (!info?.sku) return showResult('success');

    const purchase = { sku: info.sku, ...describeOrder(id, info.token ?? '') };
    const token = await buyInStore(purchase).catch(logStoreFailure);
    if (token) {
      keepPurchase(userId, { orderId: id, token: seal(token), courseIds });
      await confirmPurchases();
    } else {
      // The phone may have closed the store's page with its answer.
      await findPurchases();
    }
    showResult(wasPaidInStore(userId, id) ? 'success' : 'false');
  }

  return { storeIsNotInstalled, prepare, startPayment };
}

/** A server that failed or wasn't reached gives no order. A refusal is told where it can be mended. */
function unlessRefused(failure: HttpError): { order_id?: undefined; info?: undefined } {
  if (isCanceled(failure) || !isWorthRetrying(failure)) throw failure;
  logStoreFailure(failure);
  return {};
}
