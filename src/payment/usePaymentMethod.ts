import { useEffect, useState } from 'react';
import { cartApi } from '#/core/api/cartApi';
import { PaymentMethod } from '#/core/records/PaymentMethod';
import { useRequest } from '#/core/requests/useRequest';

/**
 * How an amount is paid, and whether instalments are offered for it; from the minimum on the lender is
 * asked. While there is no amount, what was chosen stays.
 */
export function usePaymentMethod(amount: number | undefined, minimum = 0) {
  const [selectedPaymentMethod, setSelectedPaymentMethod] = useState<PaymentMethod>(
    PaymentMethod.SORVENDA,
  );
  const question =
    amount === undefined || amount < minimum
      ? null
      : cartApi.checkPaymentMethodAvailability({ gateway: PaymentMethod.SNAP_PAY, amount });
  const {
    data: reply,
    error,
    isLoading: snappPayLoading,
  } = useRequest(question, {
    // The offer stays in its place while the next amount is looked at. Only that one's answer counts.
    keepPreviousData: true,
    revalidateOnFocus: false,
    shouldRetryOnError: false,
  });
  const isAnswered = question !== null && !error;
  const snappPayResult = (isAnswered && reply?.status && reply.data) || null;
  const snappPayAvailable = Boolean(snappPayResult?.eligible);

  const isRefused = amount !== undefined && !snappPayAvailable && !snappPayLoading;
  useEffect(() => {
    if (isRefused) setSelectedPaymentMethod(PaymentMethod.SORVENDA);
  }, [isRefused]);

  return {
    selectedPaymentMethod,
    onSelectPaymentMethod: setSelectedPaymentMethod,
    snappPayAvailable,
    snappPayLoading,
    snappPayResult,
    /** Whether what is chosen is open for this amount isn't known yet. */
    isChoiceAwaited: snappPayLoading && selectedPaymentMethod === PaymentMethod.SNAP_PAY,
  };
}
