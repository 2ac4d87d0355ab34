import { useRef } from 'react';
import { IS_IN_APP_STORE, IS_MYKET } from '#/core/http/editions';
import { showInfoMessage, withdrawMessage } from '#/core/messages';
import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import type { CheckoutDetail } from '#/core/records/CheckoutDetail';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { usePaymentMethod } from '#/payment/usePaymentMethod';
import { t } from '#/texts/t';
import { useBillingMobile } from '../billing-mobile/useBillingMobile';
import { useBillingSheets } from '../billing-mobile/useBillingSheets';
import { useCafebazaar } from '../store-billing/useCafebazaar';
import { useMyket } from '../store-billing/useMyket';
import { getCheckoutAmounts } from './checkoutAmounts';
import { createPayment, findBillingGap } from './paymentRequest';
import { useCheckout } from './useCheckout';
import { useCoupon } from './useCoupon';
import { useGatewayPayment } from './useGatewayPayment';

/** From here on an order may be paid by instalments. */
const SNAPP_PAY_MINIMUM = 1_000_000;

const useStore = IS_MYKET ? useMyket : useCafebazaar;

/** Everything that the page of the checkout does. */
export function usePaymentLogic() {
  const checkout = useCheckout();
  const { checkoutDetail, mutateCheckout, useWallet, walletAmount, amount } = checkout;
  const isPaidByWallet = useWallet && amount === 0;
  const isPriceKnown = checkoutDetail?.financial?.original_amount !== undefined;
  const method = usePaymentMethod(
    IS_IN_APP_STORE || !isPriceKnown ? undefined : amount,
    SNAPP_PAY_MINIMUM,
  );
  const coupon = useCoupon();
  const store = useStore();
  const payAtGateway = useGatewayPayment();
  const billingSheets = useBillingSheets();

  const paymentOf = ({ user = {} }: CheckoutDetail) =>
    createPayment(user, {
      useWallet,
      useSnappPay: method.selectedPaymentMethod === PaymentMethod.SNAP_PAY,
    });

  const { run: pay, isRunning: paying } = useAction(
    async (detail: CheckoutDetail) => {
      const gap = findBillingGap(detail.user);
      if (gap) billingSheets.ask(gap);
      else if (IS_IN_APP_STORE) await store.startPayment(detail);
      else await payAtGateway(detail, paymentOf(detail));
      // Whoever closes the bank's page after paying comes back without a word from it.
      for (const { id } of detail.products ?? []) noteOwnCourseChange(id);
    },
    {
      report: (detail) => ({
        screen: 'Payment Screen',
        Msg: 'Checkout Failed',
        contexts: { data: { ...paymentOf(detail) } },
      }),
    },
  );

  const priceNotice = useRef<ReturnType<typeof showInfoMessage>>(undefined);
  /** Pays the order as the server has it now. */
  const { run: payAnew, isRunning: isRenewing } = useAction(async () => {
    if (IS_IN_APP_STORE && !(await whileInView(store.prepare()))) return;
    const detail = await whileInView(mutateCheckout());
    if (!detail) throw new Error();
    // Paid meanwhile: the page says so, and the cart is yet to hear of it.
    if (detail.products?.length === 0) return checkout.settle([]);
    // Nobody pays more than they were shown. A coupon may have ended, or the credit been spent elsewhere.
    const renewed = getCheckoutAmounts(detail.financial, useWallet);
    const isWalletAskedForMore = renewed.useWallet && renewed.walletAmount > walletAmount;
    if (renewed.amount > amount || isWalletAskedForMore) {
      priceNotice.current = showInfoMessage(t('cart.priceChanged'));
    } else {
      await pay(detail);
    }
  });
  const billing = useBillingMobile(billingSheets, payAnew);

  return {
    ...checkout,
    isPaidByWallet,
    method,
    coupon,
    billing,
    storeIsNotInstalled: store.storeIsNotInstalled,
    shouldUpdateAddress: checkoutDetail !== null && needsAddress(checkoutDetail),
    /** Until what is shown is what would be paid. */
    isBusy:
      paying ||
      isRenewing ||
      coupon.codeLoading ||
      checkout.cartType !== 'checkout' ||
      method.isChoiceAwaited,
    onPaymentPress() {
      // Whoever pays has seen it.
      withdrawMessage(priceNotice.current);
      if (IS_IN_APP_STORE || isPaidByWallet) payAnew();
      else if (checkoutDetail) pay(checkoutDetail);
    },
  };
}

/** An item has to be posted, and the server doesn't know where. */
const needsAddress = ({ exist_auxiliary_product, user = {} }: CheckoutDetail) =>
  Boolean(exist_auxiliary_product) && !(user.address && user.zip_code);
