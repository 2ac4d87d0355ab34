import { useEffect } from 'react';
import { cartApi } from '#/core/api/cartApi';
import { commonApi } from '#/core/api/commonApi';
import type { Order } from '#/core/records/Order';
import { noteChange } from '#/core/requests/inquiries';
import { useRefetch } from '#/core/requests/useRefetch';
import { noteOrderedCourses } from '../order/noteOrderedCourses';
import type { Verdict } from './getPaymentVerdict';

/** The bank was paid outside the app, where courses, cart and credit are still as before. */
export function useNotePayment(verdict: Verdict, order?: Order | null) {
  const refetch = useRefetch();
  useEffect(() => {
    if (verdict !== 'paid') return;
    noteChange();
    if (order) noteOrderedCourses(order);
    // No page need come into view for the badge to count what is left.
    refetch(commonApi.layout());
    refetch(cartApi.checkoutDetail());
  }, [verdict]);
}
