import { useState } from 'react';
import { orderApi } from '#/core/api/orderApi';
import { useAction } from '#/core/requests/useAction';
import { useOpenReply } from './useOpenReply';

/** Leads to the bank once more for an order that isn't paid; one at a time. */
export function useRepayment(onSettled?: () => void) {
  const openReply = useOpenReply();
  const [orderId, setOrderId] = useState<number>();

  const { run, isRunning } = useAction(async (id: number) => {
    setOrderId(id);
    try {
      await openReply(await orderApi.repay(id).fetch(), ({ url }) => url);
    } finally {
      onSettled?.();
    }
  });

  return { repay: run, repayingId: isRunning ? orderId : undefined };
}
