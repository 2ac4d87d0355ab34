/*
 * Shows an order's status in a badge whose colour and icon depend on whether the order counts as
 * paid.
 */
import { AppBadge } from 'design-system';
import type { Order } from '#/core/records/Order';
import { t } from '#/texts/t';
import { isOrderPaid } from './orderStatus';

/** An order's status in the server's words. */
export const OrderStatusBadge = ({ order }: { order: Order }) => {
  // Without a title from the server a paid order reads as a success, while an unpaid one gets no
  // label, only the warning colour and the clock.
  const isPaid = isOrderPaid(order);
  return (
    <AppBadge
      label={order.status_title || (isPaid ? t('common.success') : undefined)}
      variant="light"
      color={isPaid ? 'success' : 'warning'}
      iconRight={isPaid ? 'CheckcircleFill' : 'CircleClock1'}
    />
  );
};
