/*
 * Checks how a numbered list behaves while pages come, are refused or lose the connection, and how
 * pages are counted. The hook runs with a real request cache over a stubbed `fetch`, whose answers
 * each test steers through `refused`, keyed by the query string. Each reply carries its own query
 * string as its only row, so `rows` tells which request the shown page came from.
 */
import { act, renderHook } from '@testing-library/react-native';
import { HttpService } from '#/core/http/HttpService';
import { showErrorMessage } from '#/core/messages';
import { countPages } from './countPages';
import { RequestCacheProvider } from './RequestCacheProvider';
import { usePagedRequest } from './usePagedRequest';
import { useWantedPage } from './useWantedPage';

jest.mock('#/core/messages', () => ({
  ...jest.requireActual('#/core/messages'),
  showErrorMessage: jest.fn(),
}));

const http = new HttpService('https://platform.test/');

/** What the server refuses; null breaks the connection. */
let refused: Record<string, object | null>;
globalThis.fetch = jest.fn(async (input) => {
  const { search } = new URL(String(input));
  const refusal = refused[search];
  // Null has to be caught before the `??` below, which would take it for a query that isn't
  // refused.
  if (refusal === null) throw new TypeError('Failed to fetch');
  // With 20 to a page, a total of 50 makes 3 pages.
  return new Response(JSON.stringify(refusal ?? { data: [search], pagination: { total: 50 } }));
});

const useList = () => {
  const [{ page, sort }, want] = useWantedPage({ sort: 'new' });
  // `limit` serves only to count the pages; it isn't sent, so the keys of `refused` go without it.
  const query = { page, sort, limit: 20 };
  const { reply, ...list } = usePagedRequest(
    query,
    http.get<{ data: string[] }>({ url: 'list', params: { page, sort } }),
    (chosen) => want({ page: chosen }),
  );
  return { ...list, rows: reply?.data?.[0], want };
};

const settle = () => act(() => jest.advanceTimersByTimeAsync(10));

async function renderList() {
  jest.useFakeTimers();
  const { result } = renderHook(useList, { wrapper: RequestCacheProvider });
  const want = async (choice: Parameters<typeof result.current.want>[0]) => {
    act(() => result.current.want(choice));
    // Taken before the answer arrives, so a test can check what shows during the wait; the settled
    // state is in `result.current`.
    const meanwhile = result.current;
    await settle();
    return meanwhile;
  };
  await settle();
  return { result, want };
}

test('the former page stays until the wanted one comes, and where it doesn’t, which is said once', async () => {
  refused = { '?page=1&sort=new': { status: false, message: 'nothing' } };
  const { result, want } = await renderList();
  // With no page to fall back on, the failure goes to `request` for the page itself to show, and
  // no message is raised.
  expect(result.current.request.failure).toMatchObject({ message: 'nothing' });
  expect(showErrorMessage).not.toHaveBeenCalled();

  refused = { '?page=3&sort=new': { status: false, message: 'later' }, '?page=1&sort=old': null };
  act(() => result.current.request.reload());
  await settle();
  const first = { rows: '?page=1&sort=new', isPageLoading: true };
  expect(await want({ page: 2 })).toMatchObject(first);
  expect(result.current).toMatchObject({
    rows: '?page=2&sort=new',
    isPageLoading: false,
    totalPages: 3,
  });

  const kept = { rows: '?page=2&sort=new', shownQuery: { page: 2 }, loaded: true };
  // Choosing a sort goes back to page 1, which is why the broken query is '?page=1&sort=old'. In
  // both cases page 2 stays, with one message for each failure.
  for (const choice of [{ page: 3 }, { sort: 'old' }]) {
    jest.mocked(showErrorMessage).mockClear();
    await want({ ...choice });
    expect(result.current).toMatchObject({ ...kept, isPageLoading: false });
    expect(showErrorMessage).toHaveBeenCalledTimes(1);
  }

  await want({ sort: 'new', page: 2 });
  refused = {};
  // Page 3 was refused before, but that answer was dropped from the cache when the page was left.
  // So this is a real wait, not the old refusal at once.
  expect(await want({ page: 3 })).toMatchObject({ ...kept, isPageLoading: true });
  expect(result.current.rows).toBe('?page=3&sort=new');
  // Still the one from the failed sort: neither going back to page 2 nor the page 3 that came adds
  // another.
  expect(showErrorMessage).toHaveBeenCalledTimes(1);
});

test('a page that was there is found again, though it can’t be renewed', async () => {
  refused = {};
  const { result, want } = await renderList();
  await want({ page: 2 });
  // A slow phone draws only after the second press.
  act(() => result.current.want({ page: 1 }));
  await want({ page: 2 });

  refused = { '?page=1&sort=new': { status: false }, '?page=2&sort=new': null };
  // Page 1 is refused and page 2 loses the connection, yet both show from the cache. Leaving a
  // page clears its error but keeps its good reply, so the second visit to page 1 finds it, too.
  for (const page of [1, 2, 1]) {
    await want({ page });
    expect(result.current.rows).toBe(`?page=${page}&sort=new`);
  }
  refused = {};
  await want({ page: 3 });
});

test('a page that didn’t come is not marked as the one that is there, and comes when pressed again', async () => {
  refused = { '?page=3&sort=new': { status: false } };
  const { result } = await renderList();
  const press = async (page: number) => {
    act(() => result.current.pager.onPageChange(page));
    await settle();
    return result.current;
  };
  expect(await press(3)).toMatchObject({ rows: '?page=1&sort=new', pager: { currentPage: 1 } });
  refused = {};
  // Page 3 is already the wanted one, so turning to it would change nothing; the pager reloads it
  // instead because it was refused.
  expect(await press(3)).toMatchObject({ rows: '?page=3&sort=new', pager: { currentPage: 3 } });
});

// 17 items at 8 a page need 3 pages, whether the limit comes as text or, being 0, gives way to the
// 8 passed in. A `total_pages` from the server goes before the count: 61 items at 8 would make 8,
// not 3.
test.each([
  [{ total: 17, limit: '8' }, 3],
  [{ total: 17, limit: 0 }, 3],
  [{ total: 0, limit: 8 }, 0],
  [{ total_items: 61, total_pages: 3 }, 3],
  [undefined, 0],
])('the pages of %j', (pagination, pages) => {
  expect(countPages({ pagination }, 8).totalPages).toBe(pages);
});
