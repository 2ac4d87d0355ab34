import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { AuthContext, initialState } from '#/core/auth/useAuth';
import { noteOwnCourseChange, noteOwnListChange } from '#/core/product/ownCourseChanges';
import type { ProductCard } from '#/core/records/ProductCard';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { renewReplies } from '#/core/requests/renewals';
import { aCard } from '../cards/aCard';
import {
  freeProductFilter,
  useInfiniteProductSectionCards,
} from './useInfiniteProductSectionCards';
import { useProductSection } from './useProductSection';
import { useProductSectionParentCategories } from './useProductSectionParentCategories';

let tellNetwork: (state: { connected: boolean }) => void;
jest.mock('#/platform/network', () => ({
  getNetworkState: () => ({ connected: true }),
  subscribeToNetwork: (listener: typeof tellNetwork) => {
    tellNetwork = listener;
    return () => {};
  },
}));

const cards = (first: number, count: number) =>
  Array.from({ length: count }, (_, index) => aCard({ id: first + index }));

/** What the server holds, by "category page", or the status it fails with; what it lacks breaks the connection. */
let pages: Partial<Record<string, ProductCard[] | number>>;
const asked: string[] = [];
globalThis.fetch = jest.fn(async (input) => {
  const { searchParams } = new URL(String(input), 'https://platform.test');
  const page = `${searchParams.get('category_id') ?? 'all'} ${searchParams.get('page')}`;
  asked.push(page);
  const products = pages[page];
  if (!products) throw new TypeError('Failed to fetch');
  if (typeof products === 'number') return new Response('{}', { status: products });
  return new Response(JSON.stringify({ status: true, data: { products } }));
});

let userId: number | null;
/** Each test has a section of its own, as tabs are remembered. */
let section = 0;
const Providers = ({ children }: PropsWithChildren) => (
  <RequestCacheProvider>
    <AuthContext value={{ ...initialState, userId }}>{children}</AuthContext>
  </RequestCacheProvider>
);

const settle = (ms = 10) => act(() => jest.advanceTimersByTimeAsync(ms));

const renderSection = (filter?: typeof freeProductFilter) =>
  renderHook(
    () => {
      const { segment, categoryParams } = useProductSection(`section ${section}`);
      const { list } = useInfiniteProductSectionCards('newProductMonetary', categoryParams, {
        filter,
      });
      const ids = list.isLoading ? [] : list.listItems.map(({ id }) => id);
      return { segment, ids, ...list };
    },
    { wrapper: Providers },
  );

beforeEach(() => {
  asked.length = 0;
  userId = null;
  section += 1;
  // Each long after the last: what that one noted has passed.
  jest.useFakeTimers({ now: section * 1_000_000 });
});

test('a section pages to the end, without packages and repeated courses', async () => {
  pages = {
    'all 1': [...cards(1, 9), aCard({ id: 90, type: 'package' })],
    'all 2': [...cards(9, 3), ...cards(20, 7)],
    'all 3': cards(30, 2),
  };
  const { result } = renderSection();
  expect(result.current).toMatchObject({ isLoading: true, listItems: [{}, {}, {}, {}] });
  await settle();
  expect(result.current.ids).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9]);

  act(() => result.current.onLoadMore());
  expect(result.current.isLoadingMore).toBe(true);
  await settle();
  expect(result.current.ids).toHaveLength(9 + 2 + 7);

  act(() => result.current.onLoadMore());
  await settle();
  expect(result.current.isLoadingMore).toBe(false);
  act(() => result.current.onLoadMore());
  await settle();
  expect(asked).toEqual(['all 1', 'all 2', 'all 3']);
});

test('a section asks for its cards again once it gains a course, or one of its own is bought or studied', async () => {
  pages = { 'all 1': cards(1, 3) };
  const { result } = renderSection();
  await settle();
  const changeAndReturn = async (note: () => void) => {
    note();
    await settle();
    act(() => renewReplies());
    await settle();
  };
  await changeAndReturn(() => noteOwnCourseChange(99));
  await changeAndReturn(() => noteOwnListChange('userFavoriteProducts'));
  expect(asked).toEqual(['all 1']);

  pages = { 'all 1': [aCard({ id: 2, is_buy: true })] };
  await changeAndReturn(() => noteOwnCourseChange(2));
  expect(result.current.listItems).toMatchObject([{ id: 2, is_buy: true }]);
  act(() => renewReplies());
  await settle();
  expect(asked).toEqual(['all 1', 'all 1']);

  await changeAndReturn(() => noteOwnListChange('newProductMonetary'));
  expect(asked).toHaveLength(3);
});

test('a tab keeps its choice and its cards, on every screen', async () => {
  pages = { 'all 1': cards(1, 10), '1049 1': cards(40, 3) };
  const { result, unmount } = renderSection();
  await settle();
  act(() => result.current.segment.onChange('1049'));
  expect(result.current).toMatchObject({ isLoading: true, ids: [] });
  await settle();
  expect(result.current.ids).toEqual([40, 41, 42]);

  act(() => result.current.segment.onChange('all'));
  expect(result.current.ids).toHaveLength(10);
  act(() => result.current.segment.onChange('1049'));
  await settle();
  expect(asked).toEqual(['all 1', '1049 1']);

  unmount();
  const again = renderSection();
  await settle();
  expect(again.result.current.segment.value).toBe('1049');
});

test('a part that a subject has lost still narrows the cards, and leads to the whole subject', () => {
  const parent = { id: 1, name: 'مهندسی' };
  const { result, rerender } = renderHook(
    (subcategories: { id: number }[]) =>
      useProductSectionParentCategories({ persistKey: 'parts', parent, subcategories }),
    { initialProps: [{ id: 7 }] },
  );
  act(() => result.current.segment.onChange('7'));
  expect(result.current.selectedExploreCategory).toEqual({ id: 7 });
  rerender([]);
  expect(result.current).toMatchObject({
    selectedExploreCategory: parent,
    categoryParams: { category_id: 7 },
  });
});

test('a page that failed comes when the network is back, and the first one not again', async () => {
  pages = { 'all 1': cards(1, 10) };
  const { result } = renderSection();
  await settle();
  act(() => result.current.onLoadMore());
  await settle();
  expect(result.current).toMatchObject({ isLoadingMore: true, ids: { length: 10 } });

  pages['all 2'] = cards(11, 4);
  act(() => tellNetwork({ connected: true }));
  await settle();
  expect(result.current).toMatchObject({ isLoadingMore: false, ids: { length: 14 } });
  expect(asked).toEqual(['all 1', 'all 2', 'all 2']);
});

test('a page that the server failed to bring comes by itself; one that it refuses ends the list', async () => {
  pages = { 'all 1': 500 };
  const { result } = renderSection();
  await settle();
  expect(result.current).toMatchObject({ isLoading: false, isLoadingMore: true, ids: [] });

  pages = { 'all 1': cards(1, 10), 'all 2': 404 };
  await settle(10_000);
  expect(result.current).toMatchObject({ isLoadingMore: false, ids: { length: 10 } });

  act(() => result.current.onLoadMore());
  await settle(60_000);
  expect(result.current).toMatchObject({ isLoadingMore: false, ids: { length: 10 } });
  expect(asked).toEqual(['all 1', 'all 1', 'all 2']);
});

test('a list that the platform refused is asked for again when its page comes back', async () => {
  pages = { 'all 1': 403 };
  const { result } = renderSection();
  await settle();
  expect(result.current).toMatchObject({ isLoading: false, isLoadingMore: false, ids: [] });

  pages = { 'all 1': cards(1, 3) };
  act(() => renewReplies());
  await settle();
  expect(result.current.ids).toEqual([1, 2, 3]);
});

test('cards that a refusal keeps from being renewed stay, page on, and come with the next visit', async () => {
  pages = { 'all 1': cards(1, 10), 'all 2': cards(11, 4) };
  const { result } = renderSection();
  await settle();
  pages['all 1'] = 429;
  noteOwnListChange('newProductMonetary');
  await settle();
  act(() => renewReplies());
  await settle();
  expect(result.current).toMatchObject({ isLoadingMore: false, ids: { length: 10 } });
  act(() => result.current.onLoadMore());
  await settle();
  expect(result.current).toMatchObject({ isLoadingMore: false, ids: { length: 14 } });

  pages['all 1'] = [aCard({ id: 99 }), ...cards(1, 9)];
  act(() => renewReplies());
  await settle();
  expect(result.current.ids).toEqual([99, 1, 2, 3, 4, 5, 6, 7, 8, 9, 11, 12, 13, 14]);
});

test('a free section looks for the next free course page by page, until the list ends', async () => {
  pages = {
    'all 1': cards(1, 10),
    'all 2': cards(11, 10),
    'all 3': [aCard({ id: 900, price: 0 }), ...cards(21, 9)],
    'all 4': cards(31, 10),
    'all 5': [],
  };
  const { result } = renderSection(freeProductFilter);
  await settle(60_000);
  expect(result.current).toMatchObject({ isLoading: true, isSeeking: true });
  expect(asked).toEqual(['all 1']);

  const goOn = async () => {
    act(() => result.current.onLoadMore());
    await settle();
    return result.current;
  };
  expect(await goOn()).toMatchObject({ isLoading: true });
  expect(await goOn()).toMatchObject({ ids: [900], isSeeking: false });
  expect(await goOn()).toMatchObject({ ids: [900], isLoadingMore: true, isSeeking: true });
  expect(await goOn()).toMatchObject({ ids: [900], isLoadingMore: false });
  await goOn();
  expect(asked).toHaveLength(5);
});

test('a guest’s list stays until the user’s own is there, and a user’s goes with them', async () => {
  pages = { 'all 1': cards(1, 2) };
  const { result, rerender } = renderSection();
  await settle();
  pages = { 'all 1': cards(5, 1) };
  userId = 3;
  rerender({});
  expect(result.current).toMatchObject({ isLoading: false, ids: [1, 2] });
  await settle();
  expect(result.current.ids).toEqual([5]);

  userId = 4;
  rerender({});
  expect(result.current).toMatchObject({ isLoading: true, ids: [] });
});
