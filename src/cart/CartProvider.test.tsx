/*
 * Runs the real CartProvider, request cache and calls against a fake fetch, and looks at the
 * outcome through useCart. Each test fills replies by address, then acts and checks the list, the
 * mode, the amounts or the message shown. A promise that never settles holds a request under way,
 * which separates what the provider changes by itself from what a new fetch brings. The last test
 * covers the number format alone.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { showErrorMessage, showInfoMessage } from '#/core/messages';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { t } from '#/texts/t';
import { useCart } from './CartContext';
import { CartProvider } from './CartProvider';
import { formatProductCount } from './productCount';

// The rest of the module stays real, since the provider turns a caught error into its message with
// parseErrorMessage.
jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showInfoMessage: jest.fn(),
  showErrorMessage: jest.fn(),
}));

const line = (id: number) => ({ id, title: '', price: 1000 });

/** What the server answers by address; a call without an entry finds no connection. */
let replies: Record<string, object | Promise<object>>;
// Reads replies at the time of the call, so a test may change an entry between two requests to the
// same address.
globalThis.fetch = async (url) => {
  const reply = await replies[String(url)];
  if (!reply) throw new TypeError('Failed to fetch');
  return new Response(JSON.stringify(reply));
};

/**
 * Must be logged in: otherwise the provider neither asks for the checkout nor leaves the cart
 * mode.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthContext value={{ ...initialState, isLoggedIn: true }}>
      <CartProvider>{children}</CartProvider>
    </AuthContext>
  </RequestCacheProvider>
);

/**
 * Waits for both lines because changes to the cart apply to a reply already there; without one
 * they would leave nothing to see.
 */
async function openCart() {
  const { result } = renderHook(useCart, { wrapper });
  await waitFor(() => expect(result.current.cart).toHaveLength(2));
  return result;
}

beforeEach(() => {
  jest.clearAllMocks();
  // Made anew for each test, as the tests replace, add and delete entries.
  replies = { 'v1/layout': { data: { cart: [line(1), line(2)] } } };
});

test('the checkout shows its own list, but only once it is there', async () => {
  let answer = (_reply: object) => {};
  replies['v1/checkout'] = new Promise<object>((resolve) => {
    answer = resolve;
  });
  const cart = await openCart();
  await act(async () => cart.current.setCurrentCartType('checkout'));
  // The checkout was requested but has not answered, so mode and list stay as they were and change
  // over together.
  expect(cart.current).toMatchObject({ cartType: 'cart', cart: [line(1), line(2)] });

  // The products come as an object keyed by place, which must reach both cart and checkoutDetail
  // as a plain list.
  await act(async () => answer({ data: { products: { 1: line(2) } } }));
  await waitFor(() => expect(cart.current.cartType).toBe('checkout'));
  expect(cart.current.cart).toEqual([line(2)]);
  expect(cart.current.checkoutDetail?.products).toEqual([line(2)]);
});

test('what is added, removed or paid shows at once, before the cart is fetched again', async () => {
  const cart = await openCart();
  // The layout never answers again, so the lists below can come only from the provider's own
  // changes.
  replies = {
    'v1/layout': new Promise(() => {}),
    'v1/cart/add/3': { message: 'اضافه شد.', data: { products: [line(1), line(2), line(3)] } },
    'v1/cart/remove/1': {},
  };
  // The false keeps the server's message from being shown, though the reply has one.
  await act(async () => expect(await cart.current.addItem(3, false)).toBe(true));
  expect(cart.current.cart.map(({ id }) => id)).toEqual([1, 2, 3]);
  expect(showInfoMessage).not.toHaveBeenCalled();

  await act(async () => expect(await cart.current.removeItem(1)).toBe(true));
  expect(cart.current.cart.map(({ id }) => id)).toEqual([2, 3]);

  await act(async () => cart.current.settle([2]));
  expect(cart.current.cart.map(({ id }) => id)).toEqual([3]);
});

test.each([
  ['with numbers for its places', { 0: line(1), 2: line(3) }, [1, 3]],
  ['that is none', {}, []],
  ['that is a text', 'none', []],
])('a list %s does not stop the app', async (_, cart, ids) => {
  replies['v1/layout'] = { data: { cart } };
  const { result } = renderHook(useCart, { wrapper });
  // The cart is empty before the reply too, so without this wait the cases that expect no lines
  // would pass too early.
  await waitFor(() => expect(result.current.isLoading).toBe(false));
  expect(result.current.cart.map(({ id }) => id)).toEqual(ids);
});

test('two removals under way leave neither line behind', async () => {
  const cart = await openCart();
  const answers: (() => void)[] = [];
  const slow = () => new Promise<object>((resolve) => answers.push(() => resolve({})));
  replies = { 'v1/layout': new Promise(() => {}) };
  // Each call of slow stores its answer at once, so the answers lie in the order of the removals.
  Object.assign(replies, { 'v1/cart/remove/1': slow(), 'v1/cart/remove/2': slow() });
  // Both removals start before either is answered. The first answer leaves [2] and the second [];
  // had each worked on the list from its start, one line would have come back.
  act(() => {
    cart.current.removeItem(1);
    cart.current.removeItem(2);
  });
  for (const answer of answers) await act(async () => answer());
  expect(cart.current.cart).toEqual([]);
});

test('a line removed from the list of the checkout is not in the cart either', async () => {
  const cart = await openCart();
  // There is no entry for the layout, so a new fetch of it fails. The [2] at the end thus shows
  // that the cart's own list was changed while the checkout was in view.
  replies = { 'v1/checkout': { data: { products: [line(1), line(2)] } }, 'v1/cart/remove/1': {} };
  await act(async () => cart.current.setCurrentCartType('checkout'));
  await waitFor(() => expect(cart.current.cartType).toBe('checkout'));

  await act(async () => cart.current.removeItem(1));
  await act(async () => cart.current.setCurrentCartType('cart'));
  await waitFor(() => expect(cart.current.cartType).toBe('cart'));
  expect(cart.current.cart).toEqual([line(2)]);
});

test.each([
  ['refused', { status: false, message: 'ظرفیت تکمیل است.' }, 'ظرفیت تکمیل است.'],
  ['lost', undefined, t('errors.errPageDesc')],
])('a call that is %s gives false and says why', async (_, reply, message) => {
  const cart = await openCart();
  // The lost case gets no entry, so fetch throws and the general text is expected instead of the
  // server's.
  if (reply) replies['v1/order/register/7'] = reply;
  await act(async () => expect(await cart.current.registerFree(7)).toBe(false));
  expect(showErrorMessage).toHaveBeenCalledWith(message);
});

test('amounts that may be wrong are not kept: of another cart, or of before a change', async () => {
  const cart = await openCart();
  const amounts = (amount: number) => ({ data: { financial: { amount }, products: [line(1)] } });
  replies['v1/checkout'] = amounts(1000);
  await act(async () => cart.current.setCurrentCartType('checkout'));
  await waitFor(() => expect(cart.current.checkoutDetail?.financial?.amount).toBe(1000));

  // With the entry gone the renewed request fails, and the 1000 must go as well instead of staying
  // as an amount to pay.
  delete replies['v1/checkout'];
  await act(async () => expect(await cart.current.mutateCheckout()).toBeNull());
  await waitFor(() => expect(cart.current.failure).toMatchObject({ request: true }));
  expect(cart.current.checkoutDetail).toBeNull();

  replies['v1/checkout'] = amounts(900);
  await act(async () => cart.current.reload());
  await waitFor(() => expect(cart.current.checkoutDetail?.financial?.amount).toBe(900));

  await act(async () => cart.current.setCurrentCartType('cart'));
  await waitFor(() => expect(cart.current.cartType).toBe('cart'));
  // Removing a line in cart mode must also drop the stored checkout. Its next request never
  // answers, so the null below shows that the 900 was forgotten and not just replaced.
  replies['v1/cart/remove/1'] = {};
  replies['v1/checkout'] = new Promise(() => {});
  await act(async () => cart.current.removeItem(1));
  await act(async () => cart.current.setCurrentCartType('checkout'));
  expect(cart.current.checkoutDetail).toBeNull();
});

// Without a number the text falls back to 17,000; a given one is grouped by threes.
test('the number of courses is written in Persian, known or not', () => {
  expect(formatProductCount()).toBe('۱۷,۰۰۰');
  expect(formatProductCount(1234567)).toBe('۱,۲۳۴,۵۶۷');
});
