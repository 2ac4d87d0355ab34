/*
 * Checks the pure functions that read an order: whether it can be paid again, how its payments are
 * told, its date, pictures and amount. Each case builds an order from the few fields it needs, so
 * the others stay absent.
 */
import type { Order, PaymentRecord } from '#/core/records/Order';
import { formatOrderDate } from './formatOrderDate';
import { getOrderThumbnailData } from './getOrderThumbnailData';
import { canBeRepaid, getOrderDisplayAmount } from './orderStatus';
import { getOrderPaymentRecords, isPaymentRecordSuccessful } from './paymentRecords';

const anOrder = (fields: Partial<Order>): Order => ({ id: 1, ...fields });

// can_pay alone reopens a cancelled order, but not a paid one: the first row has it set and still
// expects false.
test.each([
  ['paid', { status: 'pay', can_pay: true }, false],
  ['waiting', { status: 'pending' }, true],
  ['cancelled, but still to be had', { status: 'cancel', can_pay: true }, true],
  ['cancelled', { status: 'cancel' }, false],
])('an order that is %s', (_, order, expected) => {
  expect(canBeRepaid(anOrder(order))).toBe(expected);
});

// A boolean is_success outweighs the words, so 'pay' loses to false in the first row. Without one,
// status and title are searched together, and the word for failure must not pass by its ending,
// even with the zero-width non-joiner of the third row.
test.each<[PaymentRecord, boolean]>([
  [{ is_success: false, status: 'pay' }, false],
  [{ status: 'cancel', status_title: 'ناموفق' }, false],
  [{ status_title: 'پرداخت نا‌موفق' }, false],
  [{ status_title: 'پرداخت موفق' }, true],
  [{ status: 'SUCCESS' }, true],
  [{}, false],
])('the payment %j', (payment, expected) => {
  expect(isPaymentRecordSuccessful(payment)).toBe(expected);
});

test('an order without payments tells of one itself', () => {
  const order = anOrder({ status: 'cancel', amount: 5, payments: [] });
  expect(getOrderPaymentRecords(order)).toMatchObject([{ is_success: false, online_amount: 5 }]);
});

const jalali = (year: number, month: number, day: number) => ({
  date_time: { date: { jalali: { year, month, day } } },
});

// 2023 lies above the limit of 1700, so that date isn't read as Jalali and created_at decides.
// 1402 lies below it and wins over a created_at in 2020.
test.each<[Partial<Order>, string]>([
  [{ ...jalali(1402, 1, 5), created_at: '2020-01-01 10:00:00' }, '۵ فروردین ۱۴۰۲'],
  [{ ...jalali(2023, 3, 25), created_at: '2023-03-25 10:00:00' }, '۵ فروردین ۱۴۰۲'],
  [{ created_at: '2023-03-25 10:00:00' }, '۵ فروردین ۱۴۰۲'],
  [{}, ''],
])('the date of %j', (order, expected) => {
  expect(formatOrderDate(anOrder(order))).toBe(expected);
});

// These products have no featured picture of their own, so the one inside image stands in. 5
// courses less the 2 shown leave 3.
test('two courses of an order are pictured, the others counted', () => {
  const products = [1, 2, 3, 4, 5].map((id) => ({ id, image: { png_featured: `${id}.png` } }));
  const { visible, remaining } = getOrderThumbnailData(anOrder({ products }));
  expect(visible.map(({ png_featured_image }) => png_featured_image)).toEqual(['1.png', '2.png']);
  expect(remaining).toBe(3);
});

test('what the wallet paid counts where the bank took nothing', () => {
  expect(getOrderDisplayAmount(anOrder({ amount: 0, credit_amount: 150_000 }))).toBe(150_000);
});
