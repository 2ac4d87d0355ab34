import { cartApi } from '#/core/api/cartApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage, showErrorMessage, showSuccessMessage } from '#/core/messages';
import { notePage } from '#/core/navigation/notePage';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { noteChange } from '#/core/requests/inquiries';
import { renewReplies } from '#/core/requests/renewals';
import { withApplicationMark } from '#/payment/withApplicationMark';
import { t } from '#/texts/t';
import type { createPayment } from './paymentRequest';

/** Leads to the bank for what is left to pay or, when the wallet has paid it all, to the result. */
export function useGatewayPayment() {
  const { openUrl } = useOpenUrl();
  const navigation = useAppNavigation();

  return async (payment: ReturnType<typeof createPayment>) => {
    const isInView = notePage();
    const call = cartApi.pay(payment).fetchInBackground().finally(noteChange);
    const { url, order_id: id } = await call.then(accepted).catch((failure) => {
      // The cart may have changed on another device.
      renewReplies();
      throw failure;
    });
    if (!isInView()) {
      // Whoever has left no longer wants to go to the bank, but the wallet may have paid already.
      if (!url && id) showSuccessMessage(t('cart.paymentSuccess'));
    } else if (url) {
      // The page doesn't wait for the browser.
      openUrl(withApplicationMark(url)).catch((error) =>
        showErrorMessage(parseErrorMessage(error)),
      );
      navigation.goBack();
    } else if (id) {
      navigation.replace('PaymentStatus', { status: 'success', id });
    } else {
      throw new Error();
    }
  };
}
