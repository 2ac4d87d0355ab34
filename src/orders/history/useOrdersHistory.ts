import { useEffect, useState } from 'react';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useRepayment } from '../order/useRepayment';
import { getOrderSortDirection, type OrderSort } from './orderSortOptions';
import { useOrdersList } from './useOrdersList';

const ORDERS_PAGE_LIMIT = 20;

export function useOrdersHistory() {
  const navigation = useAppNavigation();
  const [isSortSheetOpen, setIsSortSheetOpen] = useState(false);
  // One state: a page never goes with the wrong search or order.
  const [wanted, setWanted] = useState({
    page: 1,
    sortKey: 'newest' as OrderSort,
    orderNumber: '',
  });
  const { page, sortKey, orderNumber } = wanted;

  const list = useOrdersList({
    page,
    limit: ORDERS_PAGE_LIMIT,
    direction: getOrderSortDirection(sortKey),
    order_number: orderNumber || undefined,
  });
  const { repay, repayingId } = useRepayment(list.mutate);

  const { failure } = list;
  const hasFailed = failure !== undefined;
  useEffect(() => {
    if (hasFailed) showErrorMessage(parseErrorMessage(failure));
  }, [hasFailed, wanted]);

  return {
    ...list,
    reload: () => list.mutate(undefined, { revalidate: true }),
    wanted,
    setPage: (chosen: number) => setWanted({ ...wanted, page: chosen }),
    /** The account has no orders at all, rather than none that was searched for. */
    isAccountEmpty: list.loaded && list.totalCount === 0 && !orderNumber,
    search: (text: string) => setWanted({ ...wanted, page: 1, orderNumber: text }),
    sort: (chosen: OrderSort) => setWanted({ ...wanted, page: 1, sortKey: chosen }),
    isSortSheetOpen,
    setIsSortSheetOpen,
    repay,
    repayingId,
    openOrder: (orderId: number) => navigation.navigate('OrderDetails', { orderId }),
    goBack: navigation.goBack,
  };
}
