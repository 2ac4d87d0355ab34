import { useEffect, useState } from 'react';
import { AppState } from 'react-native';
import { cartApi } from '#/core/api/cartApi';
import { orderApi } from '#/core/api/orderApi';
import { useAuth } from '#/core/auth/useAuth';
import { accepted } from '#/core/http/accepted';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { showSuccessMessage } from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { Buyer } from '#/core/records/CheckoutDetail';
import {
  buyInStore,
  connectStore,
  disconnectStore,
  type StorePurchase,
} from '#/platform/storeBilling';
import { createStorePayment } from '../payment/paymentRequest';

/** What a store wants to know of an order beside its product; the token is the platform's word on the price. */
export type DescribeOrder = (id: number, token: string) => Omit<StorePurchase, 'sku'>;

/** Pays an order through the billing of the store that the app came from. */
export function useStoreBilling(describeOrder: DescribeOrder) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const [storeIsNotInstalled, setStoreIsNotInstalled] = useState(false);

  useEffect(() => {
    if (!IS_IN_APP_STORE || !isLoggedIn) return;
    connect();
    return () => {
      disconnectStore().catch(logFailure);
    };
  }, [isLoggedIn]);

  useEffect(() => {
    if (!storeIsNotInstalled) return;
    // Whoever has installed it, as they were asked to, comes back to pay.
    const returns = AppState.addEventListener('change', (state) => {
      if (state === 'active') connect();
    });
    return () => returns.remove();
  }, [storeIsNotInstalled]);

  function connect() {
    connectStore()
      .then((isReady) => setStoreIsNotInstalled(!isReady))
      .catch(logFailure);
  }

  async function startPayment(user: Buyer) {
    const isInView = notePage();
    const { order_id: id = 0, info } = accepted(
      await cartApi.pay(createStorePayment(user)).fetch(),
    );
    const showResult = (status: 'success' | 'false', purchase_token?: string) => {
      const result = { status, id, purchase_token };
      // Whoever has gone elsewhere meanwhile finds their page again beneath it.
      if (isInView()) navigation.replace('PaymentStatus', result);
      else navigation.push('PaymentStatus', result);
    };

    // Without a number no purchase could be tied to the order.
    if (!id) throw new Error();
    // Nothing is left to pay.
    if (!info?.sku) return showResult('success');

    const purchase = { sku: info.sku, ...describeOrder(id, info.token ?? '') };
    const token = await buyInStore(purchase).catch(logFailure);
    if (!token) return showResult('false');

    const validation = await orderApi
      .validateOrder({ id, status: true, purchase_token: token })
      .fetchInBackground()
      .catch(logFailure);
    // The store has the money, so nobody is left where they could pay again: the result's page tells
    // the server of it anew, and the buyer what the server says.
    if (!validation?.status) return showResult('success', token);
    showSuccessMessage(validation.message);
    showResult('success');
  }

  return { storeIsNotInstalled, startPayment };
}

/** Only the words of it: what failed may hold the purchase's token. */
function logFailure(error: unknown) {
  console.warn('Store billing failed:', error instanceof Error ? error.message : '');
}
