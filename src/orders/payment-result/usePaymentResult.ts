import { useIsUnconfirmed } from '#/cart/unconfirmedPurchases';
import { useFindPurchases } from '#/cart/useFindPurchases';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { useInvoice } from '../invoice/useInvoice';
import { useValidateOrder } from '../order/useOrder';
import { useRepayment } from '../order/useRepayment';
import { getPaymentVerdict, saysPaid } from './getPaymentVerdict';
import { useNotePayment } from './useNotePayment';

export type PaymentResult = ReturnType<typeof usePaymentResult>;

/** How a payment for courses has ended, as far as the server confirms it. */
export function usePaymentResult({ id, status, type, ...rest }: AnyParams['PaymentStatus']) {
  const navigation = useAppNavigation();
  const isSaidPaid = saysPaid(status);
  /** The store has the money, and the server doesn't know: its order would pass for one that isn't paid. */
  const isUnconfirmed = useIsUnconfirmed(id);
  const state = useValidateOrder(id && !isUnconfirmed ? { ...rest, id, status: isSaidPaid } : null);
  const { order } = state;
  // Where the platform can be asked, a link alone says nothing: neither that it is paid nor that it isn't.
  const awaited = state.isPaid ? 'paid' : 'unknown';
  const verdict = id && !order ? awaited : getPaymentVerdict(isSaidPaid, order);

  useNotePayment(verdict, order);

  const findPurchases = useFindPurchases();
  const { run: checkAgain, isRunning: isChecking } = useAction(async () => {
    // The proof may still lie with an app store.
    await findPurchases();
    state.reload?.();
  });
  const { repay, repayingId } = useRepayment();

  return {
    verdict,
    state,
    page: {
      orderId: order?.id ?? id,
      onBackPress: () => navigation.popTo('MainStack', { screen: 'Home' }),
    },
    isChecking,
    /** Missing where nobody can be asked. */
    checkAgain: state.reload || isUnconfirmed ? checkAgain : undefined,
    invoice: useInvoice(state),
    isRepaying: repayingId !== undefined,
    repay() {
      if (order) repay(order);
    },
  };
}
