/*
 * Checks what useWalletChargeResult makes of the server's answers after a top-up said to be paid.
 * The hook runs inside its providers, with fetch replaced by a function that answers from two
 * shared variables: the order, set by each test, and the balance, reset before each. Validating
 * the order raises that balance, so a result that still used the earlier profile would show
 * 350,000 and fail.
 */
import {
  NavigationContext,
  type NavigationProp,
  NavigationRouteContext,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { CartActionsContext, initialContextState } from '#/cart/CartContext';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { useWalletChargeResult } from './useWalletChargeResult';

const dispatch = jest.fn();
const navigation = { dispatch, isFocused: () => true } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthContext value={{ ...initialState, isLoggedIn: true, userId: 1 }}>
      <NavigationContext value={navigation}>
        <NavigationRouteContext value={{ key: 'result', name: 'WalletChargeStatus' }}>
          <CartActionsContext value={{ ...initialContextState, settle: () => {} }}>
            {children}
          </CartActionsContext>
        </NavigationRouteContext>
      </NavigationContext>
    </AuthContext>
  </RequestCacheProvider>
);

let order: object;
/** Grows by the payment when that is checked. */
let balance: number;
globalThis.fetch = jest.fn(async (address) => {
  if (String(address).includes('profile')) {
    return new Response(JSON.stringify({ data: { user: { balance } } }));
  }
  // Only the profile and the validation have an answer; other addresses get a 404.
  if (!String(address).includes('order/validate')) return new Response('{}', { status: 404 });
  // Puts the growth of the balance off by a microtask. A profile requested in the same tick then
  // still reads 350,000, and the hook has to ask again to see 550,000.
  await null;
  balance = 550_000;
  return new Response(JSON.stringify({ data: order }));
});

beforeEach(() => {
  balance = 350_000;
});

const ask = async () => {
  const { result } = renderHook(() => useWalletChargeResult({ order_id: 8, status: 'true' }), {
    wrapper,
  });
  // Lets the pending answers and the state updates they cause settle, so that the result read next
  // is the final one.
  await act(async () => {});
  return result.current;
};

const TOP_UP = { id: 8, amount: 200_000, buy_credit_amount: 200_000, total_balance: 550_000 };

// Each row removes or adds fields to try a fallback. Without total_balance the balance has to come
// from the renewed profile, and without buy_credit_amount the added credit comes from amount; the
// figures in TOP_UP agree, so the expected result is the same throughout.
test.each([
  ['all', {}],
  ['no number', { id: null }],
  ['no amount', { amount: null }],
  ['no credit', { buy_credit_amount: null }],
  ['no balance', { total_balance: null }],
  ['only its amount', { buy_credit_amount: null, total_balance: null }],
  ['a status', { status: 'pay', buy_credit_amount: null, total_balance: null }],
])('the wallet grew by a top-up that tells %s', async (_, fields) => {
  order = { ...TOP_UP, ...fields };
  expect(await ask()).toMatchObject({
    verdict: 'paid',
    balance: '۵۵۰,۰۰۰',
    addedCredit: '۲۰۰,۰۰۰',
  });
  expect(dispatch).not.toHaveBeenCalled();
});

// Getting no verdict keeps a course order from being shown as a top-up.
test('an order of courses leads to its own details', async () => {
  order = { id: 8, status: 'pay', items: [{ id: 70, product_id: 1006 }] };
  expect((await ask()).verdict).toBeUndefined();
  expect(dispatch).toHaveBeenCalled();
});
