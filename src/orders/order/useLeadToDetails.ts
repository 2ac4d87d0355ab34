import { useEffect } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getOrderKind, type OrderKind } from '#/core/order/orderKind';
import type { Order } from '#/core/records/Order';

/** Any page can open the result of a payment, with the number of any order. */
export const isOtherThan = (kind: OrderKind, order: Order | null) =>
  ![undefined, kind].includes(order ? getOrderKind(order) : undefined);

/** Leads from the result of a payment to the order's own details, where these tell more. */
export function useLeadToDetails(id: number | undefined, isToldThere: boolean) {
  const navigation = useAppNavigation();
  useEffect(() => {
    if (isToldThere && id) navigation.replace('OrderDetails', { orderId: id });
  }, [isToldThere, id]);
}
