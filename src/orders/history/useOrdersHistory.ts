/*
 * Holds what the history screen wants to see and loads the orders for it. Search, sorting and page
 * all go through `want`; the changed wish becomes a new query for `useOrdersList`, whose result is
 * passed on with the actions.
 */
import { useState } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useWantedPage } from '#/core/requests/useWantedPage';
import { useRepayment } from '../order/useRepayment';
import { getOrderSortDirection, type OrderSort } from './orderSortOptions';
import { useOrdersList } from './useOrdersList';

const ORDERS_PAGE_LIMIT = 20;

export function useOrdersHistory() {
  const navigation = useAppNavigation();
  const [isSortSheetOpen, setIsSortSheetOpen] = useState(false);
  // The cast keeps `sortKey` open to the other sort orders. An empty `orderNumber` means no search
  // and is sent as undefined.
  const [wanted, want] = useWantedPage({ sortKey: 'newest' as OrderSort, orderNumber: '' });
  const { page, sortKey, orderNumber } = wanted;

  const list = useOrdersList(
    {
      page,
      limit: ORDERS_PAGE_LIMIT,
      direction: getOrderSortDirection(sortKey),
      order_number: orderNumber || undefined,
    },
    (chosen) => want({ page: chosen }),
  );
  const { repay, repayingId } = useRepayment();

  // The list is spread first, so the members named after it would win over any of the same name.
  return {
    ...list,
    wanted,
    /** The account has no orders at all, rather than none that was searched for. */
    isAccountEmpty: list.loaded && list.totalCount === 0 && !list.shownQuery.order_number,
    search: (text: string) => want({ orderNumber: text }),
    sort: (chosen: OrderSort) => want({ sortKey: chosen }),
    isSortSheetOpen,
    setIsSortSheetOpen,
    repay,
    repayingId,
    openOrder: (orderId: number) => navigation.navigate('OrderDetails', { orderId }),
    goBack: navigation.goBack,
  };
}
