import type { Order, PaymentRecord } from '#/core/records/Order';
import { isOrderPaid } from './orderStatus';

/** The attempts to pay an order. One that lists none tells of a single attempt itself. */
export function getOrderPaymentRecords(order: Order | null): PaymentRecord[] {
  if (!order) return [];
  if (order.payments?.length) return order.payments;
  const { status, status_title, created_at, discount, amount, credit_amount } = order;
  return [
    {
      status,
      status_title,
      date: created_at,
      payment_date: created_at,
      discount,
      online_amount: amount,
      credit_amount,
      is_success: isOrderPaid(order),
    },
  ];
}

/** "ناموفق" (failed) ends in "موفق" (successful). */
const SUCCESS = /pay|success|(?<!نا\u200c?)موفق/;

export function isPaymentRecordSuccessful({
  is_success,
  status = '',
  status_title = '',
}: PaymentRecord): boolean {
  return typeof is_success === 'boolean'
    ? is_success
    : SUCCESS.test(`${status} ${status_title}`.toLowerCase());
}
