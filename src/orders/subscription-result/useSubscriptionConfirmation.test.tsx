import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { useSubscriptionConfirmation } from './useSubscriptionConfirmation';

const fetchMock = jest.fn();
globalThis.fetch = fetchMock;
const fetchSubscriptionStatus = jest.fn();

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthContext value={{ ...initialState, fetchSubscriptionStatus }}>{children}</AuthContext>
  </RequestCacheProvider>
);

beforeEach(() => {
  fetchMock.mockReset();
  fetchSubscriptionStatus.mockReset().mockResolvedValue(null);
});

const reply = (status: number, body: object) => async () =>
  new Response(JSON.stringify(body), { status });

test.each([
  ['confirms', reply(200, { status: true }), true, { verified: true, isRefused: false }],
  ['refuses', reply(200, { status: false }), false, { verified: false, isRefused: true }],
  ['refuses with a status', reply(422, {}), false, { verified: false, isRefused: true }],
  ['refuses a link for the second time', reply(200, { status: false }), true, { isRefused: false }],
])('a platform that %s', async (_, answer, is_active, expected) => {
  fetchMock.mockImplementation(answer);
  fetchSubscriptionStatus.mockResolvedValue({ is_active });
  const { result } = renderHook(() => useSubscriptionConfirmation(7, 9120), { wrapper });
  await act(async () => {});
  expect(result.current).toMatchObject(expected);
  expect(fetchSubscriptionStatus).toHaveBeenCalledTimes(1);
});

test('a platform that isn’t reached leaves the payment as it is said to be', async () => {
  fetchMock.mockRejectedValue(new TypeError('Network request failed'));
  const { result } = renderHook(() => useSubscriptionConfirmation(7, 9120), { wrapper });
  await act(async () => {});
  expect(result.current).toEqual({ verified: false, verifying: false, isRefused: false });
});

test('courses open also for whoever goes on before the answer', async () => {
  fetchMock.mockReturnValue(new Promise(() => {}));
  const { unmount } = renderHook(() => useSubscriptionConfirmation(7, 9120), { wrapper });
  expect(fetchSubscriptionStatus).not.toHaveBeenCalled();
  unmount();
  expect(fetchSubscriptionStatus).toHaveBeenCalledTimes(1);
});

test('without a number there is nothing to ask', async () => {
  renderHook(() => useSubscriptionConfirmation(undefined, 9120), { wrapper });
  await act(async () => {});
  expect(fetchMock).not.toHaveBeenCalled();
  expect(fetchSubscriptionStatus).toHaveBeenCalledTimes(1);
});
