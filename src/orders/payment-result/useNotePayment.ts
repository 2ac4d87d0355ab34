import { useEffect } from 'react';
import { cartApi } from '#/core/api/cartApi';
import { commonApi } from '#/core/api/commonApi';
import { noteChange } from '#/core/requests/inquiries';
import { useRefetch } from '#/core/requests/useRefetch';
import type { Verdict } from './getPaymentVerdict';

/** The bank was paid outside the app, where courses, cart and credit are still as before. */
export function useNotePayment(verdict: Verdict) {
  const refetch = useRefetch();
  useEffect(() => {
    if (verdict !== 'paid') return;
    noteChange();
    // No page need come into view for the badge to count what is left.
    refetch(commonApi.layout());
    refetch(cartApi.checkoutDetail());
  }, [verdict]);
}
