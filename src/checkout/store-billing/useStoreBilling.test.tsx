/*
 * Runs both store hooks with the store's billing, the page tracking and fetch replaced, while the
 * cart's record of unconfirmed purchases stays real. A test sets the server's replies by address
 * and the store's answers, calls pay or prepare, and then reads the last navigation action and
 * what is still kept. That record outlives a test, so each one gets a new userId and order 1234 is
 * settled after it.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CartActionsContext, initialContextState } from '#/cart/CartContext';
import { getUnconfirmedPurchases, keepPurchase, settlePurchase } from '#/cart/unconfirmedPurchases';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { notePage } from '#/core/navigation/notePage';
import { buyInStore, isStoreReady, listStorePurchases } from '#/platform/storeBilling';
import { useCafebazaar } from './useCafebazaar';
import { useMyket } from './useMyket';

jest.mock('#/platform/storeBilling');
const buy = jest.mocked(buyInStore);
const isReady = jest.mocked(isStoreReady);
const list = jest.mocked(listStorePurchases);

// With IS_IN_APP_STORE true the hook also calls prepare by itself when it mounts, before a test
// does.
jest.mock('#/core/http/editions', () => ({ IS_IN_APP_STORE: true, IS_MYKET: true }));

/** Somebody else for each test: what is known of a purchase stays. */
let userId = 0;

jest.mock('#/core/navigation/notePage');
const isInView = jest.fn(() => true);
jest.mocked(notePage).mockReturnValue(isInView);

/** What the server answers by address, or the status with which it fails; without an entry it isn't reached. */
let replies: Record<string, object | number | undefined>;
globalThis.fetch = jest.fn(async (input) => {
  // The query is cut off, so 'v1/order/validate/1234?id=1234' finds the entry
  // 'v1/order/validate/1234'. Because of the await an entry may also be a promise that a test
  // resolves later.
  const reply = await replies[String(input).split('?')[0] ?? ''];
  if (!reply) throw new TypeError('Failed to fetch');
  if (typeof reply === 'number') return new Response('{}', { status: reply });
  return new Response(JSON.stringify(reply));
});

const dispatch = jest.fn();
const navigation = { dispatch } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;
/**
 * userId is read at rendering, so a test that raises it before another renderHook goes on as a
 * different buyer.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <AuthContext value={{ ...initialState, isLoggedIn: true, userId }}>
    <NavigationContext value={navigation}>
      <CartActionsContext value={{ ...initialContextState, settle: () => {} }}>
        {children}
      </CartActionsContext>
    </NavigationContext>
  </AuthContext>
);

/**
 * The price decides what a reply without an order number means: above 0 the payment has failed, at
 * 0 the order may stand.
 */
async function pay(useStore = useCafebazaar, price = 795_000) {
  const { result } = renderHook(useStore, { wrapper });
  const order = { products: [{ id: 7 }], financial: { original_amount: price } };
  await act(() => result.current.startPayment(order));
}

/** Where the buyer was led last. A page that makes way for another names the stack that it lies in. */
function readStep() {
  // React Navigation's dispatch takes an action or a function that makes one from the state; the
  // function is called here to get at its action.
  const action = dispatch.mock.lastCall?.[0];
  return typeof action === 'function' ? action({ key: 'stack' }) : action;
}
/**
 * Throws when nothing was dispatched, so a result that never came fails the test too.
 */
const readResult = () => readStep().payload.params;

beforeEach(() => {
  // Clears the recorded calls but not the implementations: the store's answers are therefore set
  // anew below, and notePage goes on returning isInView.
  jest.clearAllMocks();
  // Keeps the output quiet and records the calls, which the test of the proofs searches for the
  // token.
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  userId += 1;
  buy.mockResolvedValue('proof');
  isReady.mockResolvedValue(true);
  list.mockResolvedValue([]);
  replies = {
    'v1/checkout/pay': { order_id: 1234, info: { sku: 'S', token: 'T' } },
    'v1/order/validate/1234': { data: { status: 'pay' } },
  };
});

/** The next test's order is another one, though it has the same number. */
afterEach(() => settlePurchase(userId, 1234, true));

// From order 1234 and token T the first store gets the payload 'T-1234' and a price token, the
// second only '1234'.
test.each([
  ['CafeBazaar', useCafebazaar, { sku: 'S', payload: 'T-1234', priceToken: 'T' }],
  ['Myket', useMyket, { sku: 'S', payload: '1234' }],
])('%s learns which order is paid', async (_, useStore, purchase) => {
  await pay(useStore);
  expect(buy).toHaveBeenCalledWith(purchase);
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
});

test('an order with nothing left to pay needs no store', async () => {
  // Without info there is no sku, and startPayment shows the success before it turns to the store.
  replies['v1/checkout/pay'] = { order_id: 1234 };
  await pay();
  expect(buy).not.toHaveBeenCalled();
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
});

test('an order with nothing left to pay may stand though its reply was lost', async () => {
  // The request fails, unlessRefused turns that into an empty answer, and the id falls back to 0;
  // with a price of 0 this still counts as success.
  replies = {};
  await pay(useCafebazaar, 0);
  expect(readResult()).toEqual({ status: 'success', id: 0 });
});

// Both ways end without a token, so startPayment looks through the store's list, which is empty
// here. The status is the string 'false', not a boolean.
test.each([
  ['leaves the store', () => buy.mockResolvedValue(null)],
  ['is refused there', () => buy.mockRejectedValue(new Error('Card declined'))],
])('a buyer who %s has not paid', async (_, leave) => {
  leave();
  await pay();
  expect(readResult()).toEqual({ status: 'false', id: 1234 });
});

test('a payment whose answer was lost with the page of the store is found in its list', async () => {
  buy.mockResolvedValue(null);
  // With no token from buyInStore, findPurchases takes order 1234 from this payload and the server
  // confirms it.
  list.mockResolvedValue([{ payload: '1234', token: 'proof' }]);
  await pay(useMyket);
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
});

/**
 * Comes with HTTP status 200, unlike the numbers in the tables, which are failures of the request
 * itself.
 */
const refusal = { status: false, message: 'رسید پذیرفته نشد.' };

// The columns are the reply to validate, the reply to show, and whether the proof stays kept. A
// final word such as 'pay' or 'cancel' drops it, while 'pending', a failure or silence keeps it: a
// refusal with a pending order is kept, one with a cancelled order isn't.
test.each([
  ['confirms', { data: { status: 'pay' } }, undefined, false],
  ['answers without a word on', {}, {}, true],
  ['confirms with an order that tells nothing', { status: true, data: { id: 1234 } }, {}, false],
  ['confirms without its order, which is lost', { status: true, data: { id: 1234 } }, 500, true],
  ['confirms only by its order', {}, { data: { status: 'pay' } }, false],
  ['has not heard of', undefined, undefined, true],
  ['fails at', 500, undefined, true],
  ['has no time for', 429, undefined, true],
  ['has still to look at', { data: { status: 'pending' } }, undefined, true],
  ['refuses', refusal, { data: { status: 'cancel' } }, false],
  ['puts off', refusal, { data: { status: 'pending' } }, true],
  ['knows no order of', refusal, refusal, false],
  ['refuses to look at twice', refusal, { data: { status: 'pay' } }, false],
  ['refuses for now', refusal, 500, true],
  ['never got past a network that blocks it', 403, 403, true],
])('the proof of a purchase that the server %s', async (_, validation, order, isKept) => {
  replies['v1/order/validate/1234'] = validation;
  replies['v1/order/show/1234'] = order;
  await pay();
  // The same in each row, since the store has handed over a token; the server's answer decides
  // only about the proof.
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
  const proof = { orderId: 1234, token: 'proof', courseIds: [7] };
  expect(getUnconfirmedPurchases(userId)).toEqual(isKept ? [proof] : []);
  // The token proves a payment and must not turn up in any warning.
  expect(JSON.stringify(jest.mocked(console.warn).mock.calls)).not.toContain('proof');
});

// The order holds course 7. A kept purchase without courses might be for any of them, so it stops
// the order as well.
test.each([
  ['here', [7]],
  ['before the app ended, which nobody knows the courses of', []],
])(
  'a course that was paid %s is not ordered again before the server has answered',
  async (_, courseIds) => {
    keepPurchase(userId, { orderId: 1234, token: 'proof', courseIds });
    await expect(pay()).rejects.toThrow('در انتظار تأیید');
    expect(buy).not.toHaveBeenCalled();
  },
);

// The first two reject with words that tell of missing billing and must end as false, like the
// plain no of the third. A store that merely times out makes prepare reject instead.
test.each([
  ['has no billing', () => isReady.mockRejectedValue(new Error('response: 3:Billing Unavailable'))],
  [
    'lost its billing',
    () =>
      isReady.mockRejectedValue(new Error('….BazaarNotFoundException: Bazaar is not installed')),
  ],
  ['is not there', () => isReady.mockResolvedValue(false)],
])('nobody is asked to pay in a store that %s', async (_, answer) => {
  answer();
  const { result } = renderHook(useMyket, { wrapper });
  await act(async () => expect(await result.current.prepare()).toBe(false));
  expect(result.current.storeIsNotInstalled).toBe(true);
});

test.each([
  ['before the app ended', () => {}],
  [
    'with a proof that the phone no longer opens',
    () => keepPurchase(userId, { orderId: 1234, token: '', courseIds: [7] }),
  ],
])('what was paid %s is confirmed by what the store lists', async (_, leave) => {
  leave();
  list.mockResolvedValue([{ payload: 'T-1234', token: 'proof' }]);
  const { result } = renderHook(useCafebazaar, { wrapper });
  await act(async () => expect(await result.current.prepare()).toBe(true));
  // Takes the address of the first request: its id was cut from the payload 'T-1234', and its
  // purchase_token is the one that the store listed.
  const [[address = ''] = []] = jest.mocked(fetch).mock.calls;
  expect(address).toBe('v1/order/validate/1234?id=1234&status=true&purchase_token=proof');
  expect(getUnconfirmedPurchases(userId)).toEqual([]);
});

test('a store sells also to whom it refuses its list', async () => {
  // The list only serves to find earlier purchases, so its failure must not turn prepare's answer
  // to false.
  list.mockRejectedValue(new Error('Failed to receive response from Bazaar'));
  const { result } = renderHook(useCafebazaar, { wrapper });
  await act(async () => expect(await result.current.prepare()).toBe(true));
});

test('a purchase that the platform puts off keeps only its own courses from being sold', async () => {
  list.mockResolvedValue([{ payload: 'T-1234', token: 'proof' }]);
  // The course is named by product_id: 8 is expected among the kept courseIds, not the item's own
  // id 70.
  const data = { status: 'pending', items: [{ id: 70, product_id: 8 }] };
  replies['v1/order/validate/1234'] = { status: false };
  replies['v1/order/show/1234'] = { data };
  const { result } = renderHook(useCafebazaar, { wrapper });
  await act(() => result.current.prepare());
  expect(getUnconfirmedPurchases(userId)).toEqual([
    { orderId: 1234, token: 'proof', courseIds: [8] },
  ]);
});

test.each([
  ['confirmed', { data: { status: 'pay' } }, false],
  ['still to be looked at', { data: { status: 'pending' } }, false],
  ['that the platform knows nothing of', refusal, true],
])(
  'a purchase %s keeps nobody else from buying with the same account of the store',
  async (_, validation, isKept) => {
    // A number of its own for each case, such as 5030 for user 30, because what is known of an
    // order stays and afterEach settles only 1234.
    const id = 5000 + userId;
    replies['v1/checkout/pay'] = { order_id: id, info: { sku: 'S', token: 'T' } };
    replies[`v1/order/validate/${id}`] = validation;
    replies[`v1/order/show/${id}`] = validation;
    await pay();
    list.mockResolvedValue([{ payload: `${id}`, token: 'proof' }]);
    // From here the server is out of reach and the next buyer signs in. The store still lists the
    // first buyer's purchase, which is kept for the second only if the platform knew nothing of
    // it.
    replies = {};
    userId += 1;
    const { result } = renderHook(useMyket, { wrapper });
    await act(() => result.current.prepare());
    expect(getUnconfirmedPurchases(userId)).toHaveLength(isKept ? 1 : 0);
  },
);

test('a store that does not answer is told of, and asked again with the next press', async () => {
  isReady.mockRejectedValue(new Error('Timed out waiting for 10000 ms'));
  const { result } = renderHook(useMyket, { wrapper });
  // A timeout says nothing of whether the store is there, so prepare rejects and
  // storeIsNotInstalled stays false.
  await act(() => expect(result.current.prepare()).rejects.toThrow('ارتباط با مایکت برقرار نشد'));
  expect(result.current.storeIsNotInstalled).toBe(false);
});

test('the result waits for the platform, which may still refuse the purchase', async () => {
  let confirm = (_reply: object) => {};
  // The promise runs its function at once, so confirm is already the real resolver when pay
  // starts.
  replies['v1/order/validate/1234'] = new Promise<object>((resolve) => {
    confirm = resolve;
  });
  const payment = pay();
  // The first request orders and the second validates; at this point the purchase is made and only
  // the platform's word is awaited.
  await waitFor(() => expect(fetch).toHaveBeenCalledTimes(2));
  expect(dispatch).not.toHaveBeenCalled();
  confirm({ data: { status: 'pay' } });
  await payment;
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
});

test('the result lies on the page to which the buyer has gone meanwhile', async () => {
  await pay();
  expect(readStep().type).toBe('REPLACE');
  // The buyer leaves while the store is open, after startPayment has noted the page. The result is
  // then laid on top with NAVIGATE, where REPLACE would take away the page they went to.
  buy.mockImplementation(async () => {
    isInView.mockReturnValue(false);
    return 'proof';
  });
  await pay();
  expect(readStep().type).toBe('NAVIGATE');
  // Put back by hand, since clearAllMocks leaves a return value in place.
  isInView.mockReturnValue(true);
});

// unlessRefused throws both of these on, so startPayment rejects before it shows any result.
test.each([
  ['refused', { status: false, message: 'این سفارش بسته شده است.' }, 'این سفارش بسته شده است.'],
  ['not understood', 422, ''],
])('a payment that is %s is told, and the page stays', async (_, reply, message) => {
  replies['v1/checkout/pay'] = reply;
  await expect(pay()).rejects.toThrow(message);
  expect(dispatch).not.toHaveBeenCalled();
});

// In the first two unlessRefused gives an empty answer, in the third the reply is empty itself.
// Each leaves the id at 0, and with 795000 to pay that is a failure.
test.each([
  ['fails at', 500],
  ['does not hear of', undefined],
  ['gives no number', {}],
])('a payment that the server %s has failed, and nothing is bought', async (_, reply) => {
  replies['v1/checkout/pay'] = reply;
  await pay();
  expect(buy).not.toHaveBeenCalled();
  expect(readResult()).toEqual({ status: 'false', id: 0 });
});
