/*
 * Checks AuthProvider through useAuth, with fetch replaced by a mock so that calls still pass
 * through http and the request cache. Signing in makes the provider ask for the subscription from
 * an effect, without login waiting for the answer; two tests use this to hold an answer back and
 * let it arrive late. The mock is shared by the tests, so the one that counts calls resets it
 * first.
 */
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { http } from '#/core/http/http';
import { preloadReply } from '#/core/requests/preloadReply';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { renewReplies } from '#/core/requests/renewals';
import { useRequest } from '#/core/requests/useRequest';
import { storage } from '#/core/storage';
import { AuthProvider } from './AuthProvider';
import { useAuth } from './useAuth';

const wrapper = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);

/**
 * A Response body can be read only once, so each expected answer needs a fresh one.
 */
const subscription = (title: string) =>
  new Response(JSON.stringify({ data: { is_active: true, title } }));
const fetchMock = jest.fn();
globalThis.fetch = fetchMock;

const SARA = { token: 'saras', user: { id: 1 } };
const REZA = { token: 'rezas', user: { id: 3 } };

beforeEach(() => storage.setToken());

test('signing in stores the token and tells what the user subscribed to', async () => {
  storage.setLastViewedProductId('12');
  fetchMock.mockResolvedValue(subscription('یک‌ساله'));
  const { result } = renderHook(useAuth, { wrapper });
  expect(result.current.isLoggedIn).toBe(false);

  await act(() => result.current.login(SARA));
  expect(result.current).toMatchObject({ isLoggedIn: true, userId: 1, isSubscriptionActive: true });
  expect(storage.getToken()).toEqual(['saras', 1]);
  expect(storage.getLastViewedProductId()).toBe('');
});

test('a subscription that couldn’t be asked for is asked for again, once', async () => {
  fetchMock.mockReset().mockRejectedValueOnce(new TypeError('Failed to fetch'));
  const { result } = renderHook(useAuth, { wrapper });
  await act(() => result.current.login(SARA));
  expect(result.current.isSubscriptionActive).toBe(false);

  fetchMock.mockResolvedValue(subscription('یک‌ساله'));
  await act(async () => renewReplies());
  expect(result.current.isSubscriptionActive).toBe(true);
  await act(async () => renewReplies());
  // One failed call at sign-in and one at the first renewal make 2; the second renewal finds
  // nothing owed and sends none.
  expect(fetchMock).toHaveBeenCalledTimes(2);
});

test('a refused token signs out', async () => {
  fetchMock.mockResolvedValue(subscription('یک‌ساله'));
  const { result } = renderHook(useAuth, { wrapper });
  await act(() => result.current.login(SARA));

  // The request below has nothing to do with signing in: its 401 reaches logout through
  // http.onAuthFailed.
  fetchMock.mockResolvedValue(new Response('{}', { status: 401 }));
  await act(() =>
    http
      .get({ url: 'x' })
      .fetch()
      .catch(() => {}),
  );
  expect(result.current).toMatchObject({ isLoggedIn: false, subscriptionStatus: null });
  expect(storage.getToken()).toBeUndefined();
});

test.each([true, false])(
  'what was preloaded with a refused token is asked for without it (on screen: %s)',
  async (isOpen) => {
    // Stored before the preload and the render, so the preload carries the token and the provider
    // starts out signed in.
    storage.setToken(SARA);
    fetchMock.mockImplementation(async (_, { headers }: RequestInit) =>
      new Headers(headers).has('Authorization')
        ? new Response('{}', { status: 401 })
        : new Response('{"data":"for all"}'),
    );
    // An address of its own for each case keeps a reply cached in one from answering the other.
    const banners = http.get({ url: `banners/${isOpen}` });
    preloadReply(banners);
    const { result, rerender } = renderHook(
      (isOpen: boolean) => useRequest(isOpen ? banners : null).data,
      { wrapper, initialProps: isOpen },
    );
    await act(async () => {});
    // Opens the screen in the second case; in the first it was open from the start and must have
    // asked anew by itself.
    rerender(true);
    await act(async () => {});
    expect(result.current).toMatchObject({ data: 'for all' });
  },
);

test('a late subscription of the former user is not the new one’s', async () => {
  let answerSara = (_reply: Response) => {};
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (answerSara = resolve)));
  const { result } = renderHook(useAuth, { wrapper });
  await act(() => result.current.login(SARA));
  fetchMock.mockResolvedValue(subscription('از رضا'));
  await act(() => result.current.login(REZA));
  // The stored token is now the second user's, so fetchSubscriptionStatus drops this answer before
  // it touches the state.
  await act(async () => answerSara(subscription('از سارا')));
  expect(result.current.subscriptionStatus?.title).toBe('از رضا');
  expect(result.current.isSubscriptionStatusLoading).toBe(false);
});

test('an answer from before a purchase doesn’t take back what the one after it says', async () => {
  let answerFirst = (_reply: Response) => {};
  fetchMock.mockReturnValueOnce(new Promise((resolve) => (answerFirst = resolve)));
  const { result } = renderHook(useAuth, { wrapper });
  await act(() => result.current.login(SARA));
  fetchMock.mockResolvedValue(subscription('یک‌ساله'));
  await act(() => result.current.fetchSubscriptionStatus());
  // The token is unchanged here; the answer is ignored because newestInquiry already holds the
  // later call's symbol.
  await act(async () => answerFirst(new Response(JSON.stringify({ data: { is_active: false } }))));
  expect(result.current).toMatchObject({
    isSubscriptionActive: true,
    isSubscriptionStatusLoading: false,
  });
});
