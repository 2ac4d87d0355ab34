import { useEffect } from 'react';
import { cartApi } from '#/core/api/cartApi';
import { commonApi } from '#/core/api/commonApi';
import { toPersianNumbers } from '#/core/digits';
import type { AnyParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useRefetch } from '#/core/requests/useRefetch';
import { useInvoice } from '../invoice/useInvoice';
import { useValidateOrder } from '../order/useOrder';
import { useRepayment } from '../order/useRepayment';
import { getPaymentVerdict, saysPaid } from './getPaymentVerdict';

export type PaymentResult = ReturnType<typeof usePaymentResult>;

/** How a payment for courses has ended, as far as the server confirms it. */
export function usePaymentResult({ id, status, type, ...rest }: AnyParams['PaymentStatus']) {
  const navigation = useAppNavigation();
  const isSaidPaid = saysPaid(status);
  const validated = useValidateOrder(id ? { ...rest, id, status: isSaidPaid } : null);
  const { order } = validated;
  const verdict = getPaymentVerdict(isSaidPaid, order);

  const refetch = useRefetch();
  useEffect(() => {
    if (verdict !== 'paid') return;
    // What was bought has left the cart.
    refetch(commonApi.layout());
    refetch(cartApi.checkoutDetail());
  }, [verdict]);

  const { repay, repayingId } = useRepayment();
  // A link may hold anything in the number's place.
  const orderNumber = [order?.id, id].find(Number.isFinite);

  return {
    verdict,
    order,
    orderNumber: toPersianNumbers(String(orderNumber ?? '')),
    invoice: useInvoice(validated),
    isRepaying: repayingId !== undefined,
    repay() {
      if (order) repay(order.id);
    },
    openCourse: (productId: number) => navigation.navigate('ProductAccess', { productId }),
    openSupport: () => navigation.navigate('SendMessage'),
    goHome: () => navigation.popTo('MainStack', { screen: 'Home' }),
  };
}
