import { cartApi } from '#/core/api/cartApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { accepted } from '#/core/http/accepted';
import { type HttpError, isCanceled } from '#/core/http/HttpError';
import {
  hideMessages,
  parseErrorMessage,
  showErrorMessage,
  showInfoMessage,
  showSuccessMessage,
} from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { renewReplies } from '#/core/requests/renewals';
import { withApplicationMark } from '#/payment/withApplicationMark';
import { t } from '#/texts/t';
import { getCheckoutAmounts } from './checkoutAmounts';
import { findPaidOrder } from './findPaidOrder';
import type { createPayment } from './paymentRequest';

/** In milliseconds: long enough to read of one's money, and to go and look for it. */
const TIME_TO_DECIDE = 10_000;

/** Leads to the bank for what is left to pay or, when the wallet has paid it all, to the result. */
export function useGatewayPayment() {
  const { openUrl } = useOpenUrl();
  const navigation = useAppNavigation();

  const tellUnconfirmed = () =>
    showInfoMessage(t('cart.paymentUnconfirmed'), {
      timeout: TIME_TO_DECIDE,
      buttonLabel: t('profile.orders'),
      onButtonPress() {
        hideMessages();
        navigation.navigate('OrdersHistory');
      },
    });

  return async (detail: CheckoutDetail, payment: ReturnType<typeof createPayment>) => {
    const isInView = notePage();
    // Nothing is left for the bank: the order is paid as soon as the server has it.
    const isSettledAtOnce = getCheckoutAmounts(detail.financial, payment.use_credit).amount === 0;
    const call = cartApi.pay(payment).fetchInBackground();
    const { url, order_id: id } = await call.then(accepted).catch(async (failure) => {
      const outcome = isSettledAtOnce && (await findLostOrder(failure, detail));
      if (outcome) return outcome;
      // The cart may have changed on another device.
      renewReplies();
      throw failure;
    });
    if (!isInView()) {
      // Whoever has left no longer wants to go to the bank, but the wallet may have paid already.
      if (!url && id) showSuccessMessage(t('cart.paymentSuccess'));
      else if (!url && isSettledAtOnce) tellUnconfirmed();
    } else if (url) {
      // The page doesn't wait for the browser.
      openUrl(withApplicationMark(url)).catch((error) =>
        showErrorMessage(parseErrorMessage(error)),
      );
      navigation.goBack();
    } else if (id || isSettledAtOnce) {
      navigation.replace('PaymentStatus', { status: 'success', id });
    } else {
      throw new Error();
    }
  };
}

/**
 * What became of an order that was paid at once, when the answer to it was lost: its number, none where
 * nobody can tell, or nothing at all when it wasn't paid.
 */
async function findLostOrder(
  failure: HttpError | Error,
  { products = [] }: CheckoutDetail,
): Promise<{ url?: undefined; order_id?: number } | undefined> {
  const isLost = !isCanceled(failure) && isWorthRetrying(failure as Partial<HttpError>);
  if (!isLost) return;
  // Any order would hold the courses of one that names none.
  if (products.length === 0) return {};
  try {
    const order_id = await findPaidOrder(products.map(({ id }) => id));
    return order_id ? { order_id } : undefined;
  } catch {
    return {};
  }
}
