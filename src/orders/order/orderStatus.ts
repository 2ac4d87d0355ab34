import type { Order } from '#/core/records/Order';

export const isOrderPaid = ({ status }: Order) => status === 'pay';

const isOrderPendingPayment = ({ status, can_pay }: Order) =>
  status === 'pending' || can_pay === true;

export const canBeRepaid = (order: Order) => isOrderPendingPayment(order) && !isOrderPaid(order);

/** What was paid: through the bank, or all of it from the wallet. */
export const getOrderDisplayAmount = ({ amount = 0, credit_amount = 0 }: Order) =>
  amount > 0 ? amount : credit_amount;
