import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { notePage } from '#/core/navigation/notePage';
import { buyInStore } from '#/platform/storeBilling';
import { useCafebazaar } from './useCafebazaar';
import { useMyket } from './useMyket';

jest.mock('#/platform/storeBilling', () => ({ buyInStore: jest.fn() }));
const buy = jest.mocked(buyInStore);

jest.mock('#/core/navigation/notePage');
const isInView = jest.fn(() => true);
jest.mocked(notePage).mockReturnValue(isInView);

/** What the server answers by address; a call without an entry finds no connection. */
let replies: Record<string, object>;
globalThis.fetch = jest.fn(async (input) => {
  const reply = replies[String(input).split('?')[0] ?? ''];
  if (!reply) throw new TypeError('Failed to fetch');
  return new Response(JSON.stringify(reply));
});

const dispatch = jest.fn();
const navigation = { dispatch } as Partial<
  NavigationProp<ParamListBase>
> as NavigationProp<ParamListBase>;
const wrapper = ({ children }: PropsWithChildren) => (
  <NavigationContext value={navigation}>{children}</NavigationContext>
);

async function pay(useStore = useCafebazaar) {
  const { result } = renderHook(useStore, { wrapper });
  await act(() => result.current.startPayment({}));
}

/** Where the buyer was led last. A page that makes way for another names the stack that it lies in. */
function readStep() {
  const action = dispatch.mock.lastCall?.[0];
  return typeof action === 'function' ? action({ key: 'stack' }) : action;
}
const readResult = () => readStep().payload.params;

beforeEach(() => {
  jest.clearAllMocks();
  jest.spyOn(console, 'warn').mockImplementation(() => {});
  buy.mockResolvedValue('proof');
  replies = {
    'v1/checkout/pay': { order_id: 1234, info: { sku: 'S', token: 'T' } },
    'v1/order/validate/1234': {},
  };
});

test.each([
  ['CafeBazaar', useCafebazaar, { sku: 'S', payload: 'T-1234', priceToken: 'T' }],
  ['Myket', useMyket, { sku: 'S', payload: '1234' }],
])('%s learns which order is paid', async (_, useStore, purchase) => {
  await pay(useStore);
  expect(buy).toHaveBeenCalledWith(purchase);
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
});

test('an order with nothing left to pay needs no store', async () => {
  replies['v1/checkout/pay'] = { order_id: 1234 };
  await pay();
  expect(buy).not.toHaveBeenCalled();
  expect(readResult()).toEqual({ status: 'success', id: 1234 });
});

test.each([
  ['leaves the store', () => buy.mockResolvedValue(null)],
  ['is refused there', () => buy.mockRejectedValue(new Error('Card declined'))],
])('a buyer who %s has not paid', async (_, leave) => {
  leave();
  await pay();
  expect(readResult()).toEqual({ status: 'false', id: 1234 });
});

test.each([
  ['has not heard of', undefined],
  ['refuses', { status: false, message: 'رسید پذیرفته نشد.' }],
])('a purchase that the server %s is neither called failed nor made again', async (_, reply) => {
  if (reply) replies['v1/order/validate/1234'] = reply;
  else delete replies['v1/order/validate/1234'];
  await pay();
  expect(readResult()).toEqual({ status: 'success', id: 1234, purchase_token: 'proof' });
  expect(JSON.stringify(jest.mocked(console.warn).mock.calls)).not.toContain('proof');
});

test('the result lies on the page to which the buyer has gone meanwhile', async () => {
  await pay();
  expect(readStep().type).toBe('REPLACE');
  buy.mockImplementation(async () => {
    isInView.mockReturnValue(false);
    return 'proof';
  });
  await pay();
  expect(readStep().type).toBe('PUSH');
  isInView.mockReturnValue(true);
});

test('a refused payment is told, and the page stays', async () => {
  replies['v1/checkout/pay'] = { status: false, message: 'این سفارش بسته شده است.' };
  await expect(pay()).rejects.toThrow('این سفارش بسته شده است.');
  expect(dispatch).not.toHaveBeenCalled();
});
