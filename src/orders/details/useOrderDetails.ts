/*
 * Joins the loading of one order with the means to pay it again, and derives from the order's
 * status what the page may offer.
 */
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getOrderOutcome } from '#/core/order/orderOutcome';
import { canBeRepaid, isOrderPaid } from '../order/orderStatus';
import { useOrder } from '../order/useOrder';
import { useRepayment } from '../order/useRepayment';

export function useOrderDetails(orderId: number | undefined) {
  const navigation = useAppNavigation();
  const state = useOrder(orderId);
  const { order } = state;
  const { repay, repayingId } = useRepayment();
  // Without an order nothing counts as paid, so callers needn't check for null.
  const isPaid = order !== null && isOrderPaid(order);

  return {
    state,
    isPaid,
    /** The stores take the payment themselves, and an order that was cancelled is over. */
    isRepayOffered:
      order !== null &&
      canBeRepaid(order) &&
      getOrderOutcome(order) !== 'cancelled' &&
      !IS_IN_APP_STORE,
    isRepaying: repayingId !== undefined,
    // The inner call reaches the `repay` of `useRepayment`, not this method itself. It does
    // nothing until the order is there.
    repay() {
      if (order) repay(order);
    },
    goBack: navigation.goBack,
  };
}
