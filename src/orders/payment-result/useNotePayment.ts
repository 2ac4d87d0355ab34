import { useEffect } from 'react';
import { useCartActions } from '#/cart/CartContext';
import { getOrderedCourseIds } from '#/core/order/getOrderedCourseIds';
import { useNoteBoughtCourses } from '#/core/product/boughtCourses';
import type { Order } from '#/core/records/Order';
import type { Verdict } from './getPaymentVerdict';

/** What was paid is the payer's from here on, and no more in the cart. */
export function useNotePayment(verdict: Verdict | undefined, order?: Order | null) {
  const { settle } = useCartActions();
  const noteBoughtCourses = useNoteBoughtCourses();
  useEffect(() => {
    if (verdict !== 'paid') return;
    const paidIds = order ? getOrderedCourseIds(order) : [];
    noteBoughtCourses(paidIds);
    settle(paidIds);
  }, [verdict]);
}
