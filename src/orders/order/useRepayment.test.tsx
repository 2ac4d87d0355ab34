/*
 * Checks when a repayment reaches the bank and when it stops short. The stubbed fetch answers each
 * request with a bank address, and a navigation that has only dispatch records where the hook
 * leads. Notes about courses are kept outside the hook and outlast a test, so the second test uses
 * courses of its own.
 */
import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { keepPurchase } from '#/cart/unconfirmedPurchases';
import { showErrorMessage } from '#/core/messages';
import { useNoteBoughtCourses } from '#/core/product/boughtCourses';
import { hasChangedSince } from '#/core/product/ownCourseChanges';
import { t } from '#/texts/t';
import { useRepayment } from './useRepayment';

// Only showErrorMessage is replaced, so that a refusal can be read from its calls; the module's
// other exports stay real.
jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
}));

const dispatch = jest.fn();
const navigation = { dispatch } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

const reply = { status: true, url: 'https://bank.example/5' };
globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(reply)));

test('lists that sell a course are asked for anew once its order is taken to the bank', async () => {
  const { result } = renderHook(() => useRepayment(), { wrapper });
  await act(() => result.current.repay({ id: 5, products: [{ id: 1 }] }));
  await act(() => result.current.repay({ id: 6, items: [{ id: 61, product_id: 2 }] }));
  // An item counts by its product_id, so the second order marks course 2 and leaves 61 alone.
  expect([1, 2, 61].map((id) => hasChangedSince(id, 0))).toEqual([true, true, false]);
});

test('no order is taken to the bank whose courses were paid with another one', async () => {
  const { result } = renderHook(
    () => ({ ...useRepayment(), noteBoughtCourses: useNoteBoughtCourses() }),
    { wrapper },
  );
  // Forgets the calls of the test before, whose two repayments went through this same fetch.
  jest.mocked(fetch).mockClear();
  result.current.noteBoughtCourses([3]);
  // One bought course is enough to refuse the whole order: 3 is bought, 4 isn't.
  await act(() => result.current.repay({ id: 7, products: [{ id: 3 }, { id: 4 }] }));
  expect(showErrorMessage).toHaveBeenCalledWith(t('profile.isOwnedAlready'));

  // The store has the money for it, and the platform doesn't know yet.
  keepPurchase(null, { orderId: 1234, token: 'proof', courseIds: [4] });
  await act(() => result.current.repay({ id: 8, products: [{ id: 4 }] }));
  // The way leads to order 1234, which holds the proof of payment for course 4, and not to order
  // 8, which was to be repaid.
  expect(dispatch.mock.lastCall?.[0].payload).toMatchObject({
    name: 'PaymentStatus',
    params: { id: 1234 },
  });
  // Other requests may be sent on the way, so only the addresses of repayments are looked for;
  // neither order may have caused one.
  const sent = jest.mocked(fetch).mock.calls.map(([address]) => String(address));
  expect(sent.filter((address) => address.includes('repayment'))).toEqual([]);
});
