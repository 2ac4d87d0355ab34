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
  const paidIds = order ? getOrderedCourseIds(order) : [];
  useEffect(() => {
    if (verdict !== 'paid') return;
    noteBoughtCourses(paidIds);
    settle(paidIds);
    // What was bought may be told later than that it was.
  }, [verdict, paidIds.length]);
}
