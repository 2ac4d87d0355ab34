import { getOrderOutcome } from '#/core/order/orderOutcome';
import type { Order } from '#/core/records/Order';

export const isOrderPaid = (order: Order) => getOrderOutcome(order) === 'paid';

const isOrderPendingPayment = (order: Order) =>
  getOrderOutcome(order) === 'pending' || order.can_pay === true;

export const canBeRepaid = (order: Order) => isOrderPendingPayment(order) && !isOrderPaid(order);

/** What was paid: through the bank, or all of it from the wallet. */
export const getOrderDisplayAmount = ({ amount = 0, credit_amount = 0 }: Order) =>
  amount > 0 ? amount : credit_amount;
