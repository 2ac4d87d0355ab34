import { useState } from 'react';
import { findUnconfirmedOrder } from '#/cart/unconfirmedPurchases';
import { useFindPurchases } from '#/cart/useFindPurchases';
import { orderApi } from '#/core/api/orderApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getOrderedCourseIds } from '#/core/order/getOrderedCourseIds';
import { isBought } from '#/core/product/boughtCourses';
import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import type { Order } from '#/core/records/Order';
import { renewReplies } from '#/core/requests/renewals';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { t } from '#/texts/t';
import { useOpenReply } from './useOpenReply';

/** Leads to the bank once more for an order that isn't paid; one at a time. */
export function useRepayment() {
  const { userId } = useAuth();
  const navigation = useAppNavigation();
  const findPurchases = useFindPurchases();
  const openReply = useOpenReply();
  const [orderId, setOrderId] = useState<number>();

  async function goToBank(order: Order) {
    // An app store may have been paid for it, and nobody else know.
    await whileInView(findPurchases());
    const courseIds = getOrderedCourseIds(order);
    const paidOrder = findUnconfirmedOrder(userId, { orderId: order.id, courseIds });
    if (paidOrder) {
      return navigation.navigate('PaymentStatus', { id: paidOrder, status: 'success' });
    }
    if (courseIds.some((id) => isBought(userId, id))) throw new Error(t('profile.isOwnedAlready'));

    await openReply(await orderApi.repay(order.id).fetch(), ({ url }) => url);
    // Whoever closes the bank's page after paying comes back without a word from it.
    for (const courseId of courseIds) noteOwnCourseChange(courseId);
  }

  const { run, isRunning } = useAction(async (order: Order) => {
    setOrderId(order.id);
    // It may have been paid on another device.
    await goToBank(order).finally(renewReplies);
  });

  return { repay: run, repayingId: isRunning ? orderId : undefined };
}
