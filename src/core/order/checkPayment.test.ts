/*
 * Tests how the check of a payment and the reading of its order are joined into one outcome. A
 * replaced fetch serves both calls from the shared `answers`, which must be set before
 * checkPayment is called, and `ask` boils the result down to one word. The large table asks twice
 * for each pair of replies, with and without a link that claims success, so a row shows what that
 * claim is worth.
 */
import type { Order } from '#/core/records/Order';
import { checkPayment } from './checkPayment';
import { getOrderedCourseIds } from './getOrderedCourseIds';
import { getOrderOutcome } from './orderOutcome';

type Answer = object | 'lost' | 'refused';

/** What the platform answers when it checks the payment and when it shows the order. */
let answers: { check: Answer; order: Answer };
// An address with 'validate' in it gets the check's answer, and any other the order's. Each call
// builds a new Response, because a body can be read only once.
globalThis.fetch = jest.fn(async (address: string) => {
  const answer = answers[address.includes('validate') ? 'check' : 'order'];
  if (answer === 'lost') return new Response('{}', { status: 500 });
  if (answer === 'refused') return new Response('{"message":"نه"}', { status: 422 });
  return new Response(JSON.stringify({ status: true, data: answer }));
}) as typeof fetch;

/**
 * Gives 'silent' for an order that tells no outcome and undefined where no order came. An error
 * counts as 'refused' when it has a message and as 'lost' when it has none.
 */
async function ask(status: boolean): Promise<string | undefined> {
  try {
    const { data } = await checkPayment({ id: 7, status });
    return data && (getOrderOutcome(data) ?? 'silent');
  } catch (failure) {
    return (failure as Error).message ? 'refused' : 'lost';
  }
}

const SHORT = { id: 7, amount: 5 };
const PAID = { ...SHORT, status: 'pay' };
const PENDING = { ...SHORT, status: 'pending' };
const FAILED = { ...SHORT, status: 'cancel' };
/**
 * The item's id and its product_id differ, so that a mix-up of the two would show in the course
 * ids.
 */
const SILENT = { ...SHORT, status: '', items: [{ id: 70, product_id: 1006 }] };
const CREDIT = { buy_credit_amount: 200_000 };
const TOP_UP = { ...SHORT, ...CREDIT, total_balance: 550_000 };

/** What is known then, by a link that says that the order was paid, and by any other. */
test.each<[check: Answer, order: Answer, said: string | undefined, notSaid: string | undefined]>([
  [PAID, 'lost', 'paid', 'paid'],
  [PENDING, 'lost', 'pending', 'pending'],
  [FAILED, 'lost', 'cancelled', 'cancelled'],
  // The bank's word may come between the two, and is never taken back.
  [PENDING, PAID, 'paid', 'paid'],
  [PAID, PENDING, 'paid', 'paid'],
  [{ id: 7, status_title: 'موفق' }, FAILED, 'paid', 'paid'],

  [SHORT, PAID, 'paid', 'paid'],
  [SHORT, PENDING, 'pending', 'pending'],
  [SHORT, FAILED, 'cancelled', 'cancelled'],
  [SHORT, { id: 7, can_pay: true }, 'pending', 'pending'],
  [SHORT, SILENT, 'paid', 'silent'],
  [SHORT, 'refused', 'paid', 'silent'],
  [SHORT, 'lost', 'lost', 'lost'],
  [{ ...SILENT, ...CREDIT }, 'lost', 'lost', 'lost'],
  // The new balance is enough, unless a status says otherwise.
  [TOP_UP, 'lost', 'paid', 'lost'],
  [{ ...TOP_UP, status: 'pending' }, 'lost', 'pending', 'pending'],
  [{ ...SHORT, total_balance: 550_000 }, PENDING, 'pending', 'pending'],

  ['refused', PAID, 'paid', 'paid'],
  ['refused', PENDING, 'pending', 'pending'],
  ['refused', FAILED, 'cancelled', 'cancelled'],
  ['refused', SILENT, undefined, undefined],
  ['refused', { ...SILENT, ...CREDIT }, undefined, undefined],
  ['refused', 'refused', 'refused', 'refused'],
  ['refused', 'lost', 'lost', 'lost'],

  ['lost', PAID, 'lost', 'lost'],
  // Some servers write so that they don't show an order.
  [[], [], undefined, undefined],
])('a check that brings %j, and an order %j', async (check, order, said, notSaid) => {
  // SHORT with SILENT gives 'paid' and 'silent': neither reply names a status, so the link's claim
  // decides. After a lost check even a paid order doesn't count.
  answers = { check, order };
  expect([await ask(true), await ask(false)]).toEqual([said, notSaid]);
});

// [1] means that the callback ran once, when one request had been made; [] means that it never
// ran.
test.each([
  [PAID, [1]],
  [PENDING, []],
  [SHORT, []],
])(
  'a check that brings %j tells that it is paid before the order is asked for: %j',
  async (check, told) => {
    answers = { check, order: 'lost' };
    const callsBefore: number[] = [];
    // Calls from earlier tests would otherwise be counted too.
    jest.mocked(fetch).mockClear();
    const tell = () => void callsBefore.push(jest.mocked(fetch).mock.calls.length);
    await checkPayment({ id: 7, status: true }, tell).catch(() => {});
    expect(callsBefore).toEqual(told);
  },
);

test('an order has what either reply tells of it', async () => {
  // The amounts differ to show that the check's 5 wins over the order's 6, while the items come
  // from the order. Neither reply has a usable status, so 'pay' stems from the link's claim.
  answers = { check: { ...SHORT, ...CREDIT, status: null }, order: { ...SILENT, amount: 6 } };
  const order = (await checkPayment({ id: 7, status: true })).data as Order;
  expect(order).toMatchObject({ ...CREDIT, amount: 5, status: 'pay' });
  expect(getOrderedCourseIds(order)).toEqual([1006]);
});

// A status outranks a title, and a title outranks the payments. The title for a failure contains
// the word for a success, so a plain search for the latter would misread it.
test.each<[Partial<Order>, string | undefined]>([
  [{ status: 'in_review', status_title: 'موفق' }, 'unknown'],
  [{ status_title: 'پرداخت موفق' }, 'paid'],
  [{ status_title: 'نا‌موفق', payments: [{ is_success: true }] }, 'cancelled'],
  [{ status_title: 'در انتظار پرداخت' }, 'pending'],
  [{ status_title: 'در حال بررسی' }, 'unknown'],
  [{ payments: [{ is_success: false }, { is_success: true }] }, 'paid'],
  [{ payments: [{ is_success: false }] }, 'unknown'],
  [{ payments: [{}] }, undefined],
])('%j says what became of an order', (told, outcome) => {
  expect(getOrderOutcome({ id: 7, ...told })).toBe(outcome);
});
