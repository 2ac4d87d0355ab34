import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { storage } from '#/core/storage';
import { useSubscriptionConfirmation } from './useSubscriptionConfirmation';

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);

type Answer = [status: number, body: object];
/** What the platform says of the payment and of the subscription; without an answer it isn't reached. */
let answers: { verify?: Answer | 'late'; status?: Answer };
const fetchMock = jest.fn(async (address: string) => {
  const answer = answers[address.includes('verify') ? 'verify' : 'status'];
  if (answer === 'late') return new Promise<Response>(() => {});
  if (!answer) throw new TypeError('Network request failed');
  return new Response(JSON.stringify(answer[1]), { status: answer[0] });
});
globalThis.fetch = fetchMock as typeof fetch;
const countStatusCalls = () =>
  fetchMock.mock.calls.filter(([address]) => address.endsWith('subscription/status')).length;

beforeEach(() => storage.setToken({ token: 'saras', user: { id: 1 } }));

const active: Answer = [200, { data: { is_active: true } }];
const none: Answer = [200, { data: { is_active: false } }];

test.each<[string, typeof answers, string]>([
  ['confirmed', { verify: [200, { status: true }], status: active }, 'paid'],
  ['that of another order', { verify: [200, { status: true }], status: none }, 'unknown'],
  ['refused', { verify: [200, { status: false }], status: none }, 'unpaid'],
  ['refused by its code', { verify: [422, {}], status: none }, 'unpaid'],
  ['refused for the second time', { verify: [200, { status: false }], status: active }, 'paid'],
  ['not confirmed, since the platform fails', { verify: [500, {}], status: none }, 'unknown'],
  ['not confirmed, but counts', { verify: [500, {}], status: active }, 'paid'],
  ['asked for without a connection', {}, 'unknown'],
])('a payment that is %s', async (_, given, verdict) => {
  answers = given;
  const { result } = renderHook(() => useSubscriptionConfirmation(7, 9120), { wrapper });
  await act(async () => {});
  expect(result.current.verdict).toBe(verdict);
});

test.each([
  [active, 'paid'],
  [none, 'unknown'],
])('without a number the subscription decides: %j', async (status, verdict) => {
  answers = { status };
  const { result } = renderHook(() => useSubscriptionConfirmation(undefined, 9120), { wrapper });
  await act(async () => {});
  expect(result.current.verdict).toBe(verdict);
});

test('courses open also for whoever goes on before the answer', async () => {
  answers = { verify: 'late', status: active };
  const { unmount } = renderHook(() => useSubscriptionConfirmation(7, 9120), { wrapper });
  await act(async () => {});
  const before = countStatusCalls();
  unmount();
  expect(countStatusCalls()).toBe(before + 1);
});
