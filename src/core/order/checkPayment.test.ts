import type { Order } from '#/core/records/Order';
import { checkPayment } from './checkPayment';
import { getOrderedCourseIds } from './getOrderedCourseIds';
import { getOrderOutcome } from './orderOutcome';

/** What the platform answers when it checks the payment and when it shows the order; without one it fails. */
let answers: { validate?: object; show?: object };
const fetchMock = jest.fn(async (address: string) => {
  const answer = answers[address.includes('validate') ? 'validate' : 'show'];
  return new Response(JSON.stringify(answer ?? {}), { status: answer ? 200 : 500 });
});
globalThis.fetch = fetchMock as typeof fetch;

const ORDER: Order = {
  id: 7,
  status: 'pay',
  status_title: 'موفق',
  can_pay: false,
  amount: 795_000,
  items: [{ id: 70, product_id: 1006 }],
  payments: [],
};

const ask = async (status = true) => (await checkPayment({ id: 7, status })).data;

test.each(Object.keys(ORDER))(
  'a payment is confirmed by an order without its %s',
  async (field) => {
    answers = { validate: { status: true, data: { ...ORDER, [field]: null } } };
    expect(getOrderOutcome((await ask()) as Order)).toBe('paid');
    // What was bought is asked for.
    answers.show = { status: true, data: ORDER };
    expect(getOrderedCourseIds((await ask()) as Order)).toEqual([1006]);
  },
);

const REFUSAL = { status: false, message: 'این پرداخت پیش از این بررسی شده است.' };

test.each([
  ['paid', ORDER, 'paid'],
  ['pending', { ...ORDER, status: 'pending' }, 'pending'],
  ['said to be nothing', { ...ORDER, status: null }, undefined],
])('of a payment that was checked before, an order that is %s tells', async (_, data, outcome) => {
  answers = { validate: REFUSAL, show: { status: true, data } };
  const order = await ask();
  expect(order && getOrderOutcome(order)).toBe(outcome);
});

test.each<[string, boolean, object, string | undefined]>([
  ['whose payment is not said to be made', false, { id: 7 }, 'pending'],
  ['that may still be paid', true, { id: 7, can_pay: true }, 'pending'],
  ['of credit that may still be paid', true, { buy_credit_amount: 5, can_pay: true }, 'pending'],
  ['that is none', true, [], undefined],
])('an accepted check confirms no order %s', async (_, isSaidPaid, data, outcome) => {
  answers = { validate: { status: true, data }, show: { status: true, data } };
  const order = await ask(isSaidPaid);
  expect(order && getOrderOutcome(order)).toBe(outcome);
});

test('a refusal keeps its words when the order is refused, too', async () => {
  answers = { validate: REFUSAL, show: { status: false, message: 'چنین سفارشی نیست.' } };
  expect(await checkPayment({ id: 7, status: true })).toEqual(REFUSAL);
});
