import {
  NavigationContext,
  type NavigationProp,
  type ParamListBase,
} from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { preload } from 'swr';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { useAuth } from '#/core/auth/useAuth';
import { HttpService } from '#/core/http/HttpService';
import { storage } from '#/core/storage';
import { RequestCacheProvider } from './RequestCacheProvider';
import { useRequest } from './useRequest';
import { useRequestImmutable } from './useRequestImmutable';
import { useRequestInfinite } from './useRequestInfinite';

let tellNetwork: (state: { connected: boolean }) => void;
jest.mock('#/platform/network', () => ({
  getNetworkState: () => ({ connected: true }),
  subscribeToNetwork: (listener: typeof tellNetwork) => {
    tellNetwork = listener;
    return () => {};
  },
}));

const http = new HttpService('https://platform.test/');

/** What the server answers now; null breaks the connection. */
let answer: (url: string, token: string | null) => object | null | Promise<object>;
const asked: string[] = [];
globalThis.fetch = jest.fn(async (input, init) => {
  const url = String(input).replace('https://platform.test/', '');
  if (!url.includes('subscription')) asked.push(url);
  const body = await answer(url, new Headers(init?.headers).get('Authorization'));
  if (!body) throw new TypeError('Failed to fetch');
  return body instanceof Response ? body : new Response(JSON.stringify(body));
});

let isFocused = true;
const navigation = { isFocused: () => isFocused } as NavigationProp<ParamListBase>;

const Providers = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthProvider>{children}</AuthProvider>
  </RequestCacheProvider>
);
const ProvidersOfScreen = ({ children }: PropsWithChildren) => (
  <Providers>
    <NavigationContext.Provider value={navigation}>{children}</NavigationContext.Provider>
  </Providers>
);

const settle = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms));

const returnToApp = async () => {
  const [[, onChange] = []] = jest.mocked(AppState.addEventListener).mock.calls.slice(-1);
  onChange?.('background');
  onChange?.('active');
  await settle();
};

beforeEach(() => {
  jest.useFakeTimers();
  storage.setToken();
  isFocused = true;
  asked.length = 0;
  answer = (url) => ({ data: url });
});

test('a request outside any screen works, and two of one call are one', async () => {
  const { result } = renderHook(
    () => [useRequest(http.get({ url: 'a' })).data, useRequest(http.get({ url: 'a' })).data],
    { wrapper: Providers },
  );
  await settle();
  expect(result.current).toEqual(Array(2).fill({ data: 'a', status: true }));
  expect(asked).toEqual(['a']);
});

test('a covered screen asks for nothing until it shows', async () => {
  isFocused = false;
  renderHook(
    () => {
      useRequest(http.get({ url: 'covered' }));
      useRequestImmutable(http.get({ url: 'fixed' }), { revalidateOnFocus: false });
      useRequest(http.get({ url: 'always' }), { refreshWhenHidden: true });
    },
    { wrapper: ProvidersOfScreen },
  );
  await settle();
  expect(asked).toEqual(['always']);

  isFocused = true;
  await returnToApp();
  expect(asked).toEqual(['always', 'covered', 'fixed']);
});

test('what was preloaded for a covered screen is not asked for again, however slow it is', async () => {
  answer = async (url) => {
    await new Promise((resolve) => setTimeout(resolve, 100));
    return { data: url };
  };
  isFocused = false;
  const call = http.get({ url: 'early' });
  preload(call.requestCache.key(), call.requestCache.fetcher);
  const { result } = renderHook(() => useRequest(http.get({ url: 'early' })).data, {
    wrapper: ProvidersOfScreen,
  });
  isFocused = true;
  await returnToApp();
  await returnToApp();
  await settle(200);
  expect(result.current).toMatchObject({ data: 'early' });
  expect(asked).toEqual(['early']);
});

test('a screen in view refreshes what a covered one shows too', async () => {
  const behind = { isFocused: () => false } as NavigationProp<ParamListBase>;
  const useProfile = () => useRequest(http.get({ url: 'profile' }));
  const Covered = () => {
    useProfile();
    return null;
  };
  const { result } = renderHook(useProfile, {
    wrapper: ({ children }: PropsWithChildren) => (
      <Providers>
        <NavigationContext.Provider value={behind}>
          <Covered />
        </NavigationContext.Provider>
        {children}
      </Providers>
    ),
  });
  await settle();
  await act(() => result.current.mutate());
  expect(asked).toEqual(['profile', 'profile']);
});

test('focus events refresh a reply now and then, not each time', async () => {
  renderHook(() => useRequest(http.get({ url: 'a' })), { wrapper: ProvidersOfScreen });
  await returnToApp();
  expect(asked).toHaveLength(1);
  await settle(6000);
  await returnToApp();
  await returnToApp();
  expect(asked).toHaveLength(2);
});

test.each<[string, () => Promise<unknown>]>([
  ['a call has changed something', () => http.post({ url: 'b' }).fetch()],
  ['one did so behind the pages', () => http.post({ url: 'b' }).fetchInBackground()],
  ['a question has changed something', () => http.get({ url: 'b', isChange: true }).fetch()],
  [
    'the user comes back to it',
    async () => {
      isFocused = false;
      await returnToApp();
      isFocused = true;
    },
  ],
])('a reply is refreshed at once when %s', async (_, change) => {
  renderHook(() => useRequest(http.get({ url: 'a' })), { wrapper: ProvidersOfScreen });
  await settle();
  await act(async () => void (await change()));
  await returnToApp();
  expect(asked.filter((url) => url === 'a')).toHaveLength(2);
});

test('a reply that never came is asked for when the network returns', async () => {
  answer = () => null;
  const { result } = renderHook(
    () => {
      const { data, error } = useRequestImmutable(http.get({ url: 'a' }));
      return { data, error };
    },
    { wrapper: Providers },
  );
  await settle();
  expect(result.current.error).toMatchObject({ request: true });

  answer = () => ({ data: 1 });
  tellNetwork({ connected: true });
  await settle();
  expect(result.current.data).toMatchObject({ data: 1 });
  expect(result.current.error).toBeUndefined();
});

describe('a change of person', () => {
  const SARA = { token: 'saras', user: { id: 1 } };
  const REZA = { token: 'rezas', user: { id: 3 } };

  /** The platform answers with whose call it was, each person's after their own time. */
  const answerAfter = (times: Record<string, number>) => {
    answer = async (_, token) => {
      const name = token?.replace('Bearer ', '') ?? 'guest';
      await new Promise((resolve) => setTimeout(resolve, times[name]));
      return { data: name };
    };
  };
  const renderProfile = () => {
    const seen: unknown[] = [undefined];
    const { result } = renderHook(
      () => {
        const { data, error, mutate } = useRequestImmutable(
          http.get<{ data: string }>({ url: 'profile' }),
        );
        if (seen.at(-1) !== data?.data) seen.push(data?.data);
        return { auth: useAuth(), error, mutate };
      },
      { wrapper: Providers },
    );
    return { result, seen };
  };

  test('leaves what a guest saw until the user’s own is there', async () => {
    answerAfter({ guest: 10, saras: 100 });
    const { result, seen } = renderProfile();
    await settle(100);
    act(() => void result.current.auth.login(SARA));
    await settle(200);
    expect(seen).toEqual([undefined, 'guest', 'saras']);
  });

  test('sends a guest’s call anew that was on its way', async () => {
    answerAfter({ guest: 100, saras: 10 });
    const { result, seen } = renderProfile();
    await settle(50);
    act(() => void result.current.auth.login(SARA));
    await settle(200);
    expect(seen).toEqual([undefined, 'saras']);
  });

  test('leaves nothing of the former user, however late it comes or fails', async () => {
    storage.setToken(SARA);
    answerAfter({ saras: 10, guest: 10, rezas: 10 });
    const { result, seen } = renderProfile();
    await settle(100);

    answer = async (_, token) => {
      if (token !== 'Bearer saras') return { data: token ?? 'guest' };
      await new Promise((resolve) => setTimeout(resolve, 500));
      return null;
    };
    act(() => void result.current.mutate());
    await settle(100);
    await act(() => result.current.auth.logout());
    act(() => void result.current.auth.login(REZA));
    await settle(1000);
    expect(seen).toEqual([undefined, 'saras', undefined, 'guest', 'Bearer rezas']);
    expect(result.current.error).toBeUndefined();
  });
});

describe('a failing server', () => {
  const fail = () => new Promise<object>((_, reject) => reject(new TypeError('Failed to fetch')));

  test('is asked by one chain of tries, however often the user moves, at most 15 s apart', async () => {
    answer = fail;
    renderHook(() => useRequest(http.get({ url: 'a' })), { wrapper: ProvidersOfScreen });
    await settle(60_000);
    for (let i = 0; i < 10; i++) await returnToApp();
    asked.length = 0;
    await settle(60_000);
    expect(asked.length).toBeGreaterThanOrEqual(4);
    expect(asked.length).toBeLessThanOrEqual(9);
  });

  test('is asked again by a screen that was left before the next try', async () => {
    answer = fail;
    renderHook(() => useRequestImmutable(http.get({ url: 'a' })), { wrapper: ProvidersOfScreen });
    await settle();
    isFocused = false;
    await returnToApp();
    await settle(60_000);
    expect(asked).toHaveLength(1);
    isFocused = true;
    await returnToApp();
    expect(asked).toHaveLength(2);
  });
});

describe('a list in pages', () => {
  const pageOf = (count: number) => (url: string) => {
    const page = Number(url.split('page=')[1]);
    return {
      data: { rows: [`${page}a`, `${page}b`] },
      pagination: { total: count * 2, load_more: page < count },
    };
  };
  const renderList = () =>
    renderHook(
      ({ sort }: { sort: string }) => ({
        auth: useAuth(),
        list: useRequestInfinite(
          (page) => http.get<{ data: { rows: string[] } }>({ url: sort, params: { page } }),
          'rows',
        ),
      }),
      { wrapper: ProvidersOfScreen, initialProps: { sort: 'new' } },
    );

  test('is joined page by page and ends where the server says', async () => {
    answer = pageOf(2);
    const { result } = renderList();
    expect(result.current.list).toMatchObject({ isLoading: true, items: [] });
    await settle();
    act(() => result.current.list.setSize(5));
    expect(result.current.list.isLoadingMore).toBe(true);
    await settle();
    expect(result.current.list).toMatchObject({
      items: ['1a', '1b', '2a', '2b'],
      totalCount: 4,
      isReachedEnd: true,
      isLoadingMore: false,
    });
    expect(asked).toEqual(['new?page=1', 'new?page=2']);
  });

  test.each([
    ['is lost', null, ['1a', '1b']],
    ['brings no rows', { data: {}, pagination: { total: 2 } }, ['1a', '1b']],
    ['says that there are none', { data: {}, pagination: { total: 0 } }, []],
  ])('shows what it has when its renewed page %s', async (_, renewal, expected) => {
    answer = pageOf(1);
    const { result } = renderList();
    await settle(6000);
    answer = () => renewal;
    await returnToApp();
    expect(result.current.list.items).toEqual(expected);
  });

  test('takes a patched page at once, and keeps it when the server does not answer', async () => {
    answer = pageOf(2);
    const { result } = renderList();
    await settle();
    act(() => result.current.list.setSize(2));
    await settle();

    answer = () => null;
    const patched = { status: true as const, data: { rows: ['2b'] } };
    act(() => void result.current.list.mutatePage(1, patched));
    expect(result.current.list.items).toEqual(['1a', '1b', '2b']);
    await settle();
    expect(result.current.list.items).toEqual(['1a', '1b', '2b']);
  });

  test('holds an item once that has moved to another page meanwhile', async () => {
    answer = pageOf(2);
    const { result } = renderList();
    await settle();
    answer = () => ({ data: { rows: ['1b', '2a'] } });
    act(() => result.current.list.loadMore());
    await settle();
    expect(result.current.list.items).toEqual(['1a', '1b', '2a']);
  });

  const leaveAndReturn = async () => {
    isFocused = false;
    await returnToApp();
    isFocused = true;
    await returnToApp();
  };

  test.each([
    ['a word', () => ({ status: false })],
    ['a status', () => new Response('{}', { status: 429 })],
  ])('ends at a page that is refused with %s, until the next visit', async (_, refuse) => {
    answer = pageOf(2);
    const { result } = renderList();
    await settle();
    answer = refuse;
    act(() => result.current.list.loadMore());
    await settle();
    const ended = { items: ['1a', '1b'], isReachedEnd: true, isLoadingMore: false };
    expect(result.current.list).toMatchObject(ended);
    act(() => result.current.list.loadMore());
    await settle(60_000);
    expect(asked).toEqual(['new?page=1', 'new?page=2']);

    // Its first page is renewed all the same.
    answer = (url) =>
      url.endsWith('=1') ? { ...pageOf(2)(url), data: { rows: ['0a', '1a'] } } : refuse();
    await leaveAndReturn();
    expect(result.current.list.items).toEqual(['0a', '1a']);

    answer = pageOf(2);
    await leaveAndReturn();
    expect(result.current.list.items).toEqual(['1a', '1b', '2a', '2b']);
  });

  test('goes on where its first page cannot be renewed, which comes with the next visit', async () => {
    answer = pageOf(3);
    const { result } = renderList();
    await settle();
    answer = () => ({ status: false });
    act(() => result.current.list.reset());
    await settle();
    expect(result.current.list.items).toEqual(['1a', '1b']);

    answer = (url) => (url.endsWith('=1') ? { status: false } : pageOf(3)(url));
    act(() => result.current.list.loadMore());
    await settle();
    expect(result.current.list.items).toEqual(['1a', '1b', '2a', '2b']);

    answer = (url) =>
      url.endsWith('=1') ? { ...pageOf(3)(url), data: { rows: ['0a', '1a'] } } : {};
    await leaveAndReturn();
    expect(result.current.list.items).toEqual(['0a', '1a', '2a', '2b']);
  });

  test('ends at a page that brings nothing new', async () => {
    answer = () => pageOf(9)('page=1');
    const { result } = renderList();
    for (let i = 0; i < 5; i++) {
      await settle();
      act(() => result.current.list.loadMore());
    }
    expect(result.current.list).toMatchObject({ items: ['1a', '1b'], isReachedEnd: true });
    expect(asked).toHaveLength(2);
  });

  test('keeps its place for a guest who signs in, and nothing for one who signs out', async () => {
    answer = pageOf(3);
    const { result } = renderList();
    await settle();
    act(() => result.current.list.loadMore());
    await settle();

    answer = async (url) => {
      await new Promise((resolve) => setTimeout(resolve, 100));
      return pageOf(2)(url.replace(/$/, '0'));
    };
    act(() => void result.current.auth.login({ token: 'rezas', user: { id: 3 } }));
    expect(result.current.list.items).toEqual(['1a', '1b', '2a', '2b']);
    await settle(1000);
    expect(result.current.list.items).toEqual(['10a', '10b']);

    act(() => void result.current.auth.logout());
    expect(result.current.list.items).toEqual([]);
  });

  test('starts anew for another sorting and a reset', async () => {
    answer = pageOf(3);
    const { result, rerender } = renderList();
    await settle();
    act(() => result.current.list.setSize(2));
    await settle();

    rerender({ sort: 'old' });
    expect(result.current.list).toMatchObject({ items: [], size: 1, isLoading: true });
    await settle();
    expect(result.current.list.items).toEqual(['1a', '1b']);

    act(() => result.current.list.reset());
    expect(result.current.list.items).toEqual(['1a', '1b']);
    await settle();
    expect(asked).toEqual(['new?page=1', 'new?page=2', 'old?page=1', 'old?page=1']);
  });
});
