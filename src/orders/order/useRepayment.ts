import { useState } from 'react';
import { orderApi } from '#/core/api/orderApi';
import { getOrderedCourseIds } from '#/core/order/getOrderedCourseIds';
import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import type { Order } from '#/core/records/Order';
import { useAction } from '#/core/requests/useAction';
import { useOpenReply } from './useOpenReply';

/** Leads to the bank once more for an order that isn't paid; one at a time. */
export function useRepayment(onSettled?: () => void) {
  const openReply = useOpenReply();
  const [orderId, setOrderId] = useState<number>();

  async function repay(order: Order) {
    await openReply(await orderApi.repay(order.id).fetch(), ({ url }) => url);
    // Whoever closes the bank's page after paying comes back without a word from it.
    for (const id of getOrderedCourseIds(order)) noteOwnCourseChange(id);
  }

  const { run, isRunning } = useAction(async (order: Order) => {
    setOrderId(order.id);
    await repay(order).finally(onSettled);
  });

  return { repay: run, repayingId: isRunning ? orderId : undefined };
}
