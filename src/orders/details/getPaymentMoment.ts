/*
 * Takes date and time for display from whichever date field of a payment is filled first.
 */
import { toPersianNumbers } from '#/core/digits';
import type { PaymentRecord } from '#/core/records/Order';
import { formatPersianDateTime, persianDate, showTime } from '#/core/time/persianDate';

/** When a payment was made; both texts may be empty. */
export function getPaymentMoment(payment: PaymentRecord): { date: string; time: string } {
  const { created_at, payment_time } = payment;
  // `||` also skips empty texts. Only a source with a colon, such as "2024-03-05 14:30", is taken
  // to hold a time; otherwise `payment_time` alone can supply one.
  const source = created_at || payment.date || payment.payment_date || '';
  const hasTime = source.includes(':');
  return {
    date: (hasTime && formatPersianDateTime(source).split('  ')[0]) || persianDate(source),
    time: payment_time ? toPersianNumbers(payment_time) : hasTime ? showTime(source).trim() : '',
  };
}
