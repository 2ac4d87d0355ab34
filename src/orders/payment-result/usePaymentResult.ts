import { toPersianNumbers } from '#/core/digits';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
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
  const state = useValidateOrder(id ? { ...rest, id, status: isSaidPaid } : null);
  const { order } = state;
  const verdict = getPaymentVerdict(isSaidPaid, order);

  useNotePayment(verdict, order);

  const { repay, repayingId } = useRepayment();
  // A link may hold anything in the number's place.
  const orderNumber = [order?.id, id].find(Number.isFinite);

  return {
    verdict,
    state,
    orderNumber: toPersianNumbers(String(orderNumber ?? '')),
    invoice: useInvoice(state),
    isRepaying: repayingId !== undefined,
    repay() {
      if (order) repay(order);
    },
    openCourse: (productId: number) => navigation.navigate('ProductAccess', { productId }),
    openSupport: () => navigation.navigate('SendMessage'),
    goHome: () => navigation.popTo('MainStack', { screen: 'Home' }),
  };
}
