import { useEffect } from 'react';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { getOrderKind, type OrderKind } from '#/core/order/orderKind';
import type { Order } from '#/core/records/Order';

/**
 * Any page can open the result of a payment, with the number of any order: one that isn't of the result's
 * kind leads to its own details. True while it does.
 */
export function useLeadToDetails(
  id: number | undefined,
  order: Order | null | undefined,
  kind: OrderKind,
): boolean {
  const navigation = useAppNavigation();
  const isOther = ![undefined, kind].includes(order ? getOrderKind(order) : undefined);
  useEffect(() => {
    if (isOther && id) navigation.replace('OrderDetails', { orderId: id });
  }, [isOther, id]);
  return isOther;
}
