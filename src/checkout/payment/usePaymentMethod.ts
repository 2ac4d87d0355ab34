import { useEffect, useState } from 'react';
import { cartApi } from '#/core/api/cartApi';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import { useRequest } from '#/core/requests/useRequest';

/** From here on an amount may be paid by instalments. */
const SNAPP_PAY_MINIMUM = 1_000_000;

/** How the rest of an order is paid, and whether instalments are offered for it. */
export function usePaymentMethod(amount: number) {
  const [selectedPaymentMethod, setSelectedPaymentMethod] = useState<PaymentMethod>(
    PaymentMethod.SORVENDA,
  );
  const question =
    amount >= SNAPP_PAY_MINIMUM
      ? cartApi.checkPaymentMethodAvailability({ gateway: PaymentMethod.SNAP_PAY, amount })
      : null;
  // Each amount has its own answer: none is ever taken for another's.
  const { data: reply, isLoading: snappPayLoading } = useRequest(question, {
    revalidateOnFocus: false,
    shouldRetryOnError: false,
  });
  const snappPayResult = (reply?.status && reply.data) || null;
  const snappPayAvailable = Boolean(snappPayResult?.eligible);

  const isRefused = !snappPayAvailable && !snappPayLoading;
  useEffect(() => {
    if (isRefused) setSelectedPaymentMethod(PaymentMethod.SORVENDA);
  }, [isRefused]);

  return {
    selectedPaymentMethod,
    onSelectPaymentMethod: setSelectedPaymentMethod,
    snappPayAvailable,
    snappPayLoading,
    snappPayResult,
  };
}
