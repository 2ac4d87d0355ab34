import type { Order } from '#/core/records/Order';
import { getPaymentVerdict, saysPaid } from './getPaymentVerdict';

test.each([
  ['true', true],
  ['Success', true],
  ['True', false],
  ['false', false],
  [undefined, false],
])('a link whose status is %s', (status, expected) => {
  expect(saysPaid(status)).toBe(expected);
});

type Told = [said: boolean, order: Partial<Order> | null, verdict: string];

test.each<Told>([
  [true, null, 'unknown'],
  [true, { status: 'pay' }, 'paid'],
  [true, {}, 'unknown'],
  [true, { buy_credit_amount: 200_000 }, 'unknown'],
  [true, { status: 'pending' }, 'unknown'],
  [true, { status: 'cancel' }, 'unpaid'],
  [true, { status: 'in_review' }, 'unknown'],
  [false, null, 'unpaid'],
  [false, { status: 'pending' }, 'unpaid'],
  [false, {}, 'unknown'],
  [false, { status: 'in_review' }, 'unknown'],
  [false, { status: 'pay' }, 'paid'],
])('said to be paid: %s, and the server knows %j', (isSaidPaid, order, verdict) => {
  expect(getPaymentVerdict(isSaidPaid, order && { id: 1, ...order })).toBe(verdict);
});
