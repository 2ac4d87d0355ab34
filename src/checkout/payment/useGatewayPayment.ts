import { cartApi } from '#/core/api/cartApi';
import { useOpenUrl } from '#/core/appConfig/useOpenUrl';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { createPayment } from './paymentRequest';
import { withApplicationMark } from './withApplicationMark';

/** Leads to the bank for what is left to pay or, when the wallet has paid it all, to the result. */
export function useGatewayPayment() {
  const { openUrl } = useOpenUrl();
  const navigation = useAppNavigation();

  return async (payment: ReturnType<typeof createPayment>) => {
    const { url, order_id: id } = accepted(await cartApi.pay(payment).fetch());
    if (url) {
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
