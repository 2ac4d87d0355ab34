import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import useSWRInfinite from 'swr/infinite';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { HttpError } from '#/core/http/HttpError';
import { hasChangedSince } from '#/core/product/ownCourseChanges';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { registerRequest } from '#/core/requests/renewals';
import { useKeptReply } from '#/core/requests/useKeptReply';
import { useLatestCallback } from '#/core/useLatestCallback';
import { type HomeCards, homeApi } from '../homeApi';
import { SKELETON_ITEMS } from './skeletonItems';

const PRODUCT_COUNT = 10;

type Page = ApiResponse<{ data: HomeCards }>;
type PageKey = readonly [
  list: 'home-section-cards',
  cardKey: HomeCardKey,
  category: number | 'all',
  page: number,
  user: number | 'guest',
];
type CardFilter = (card: ProductCard) => boolean;

interface SectionOptions {
  enabled?: boolean;
  filter?: CardFilter;
}

const isNoPackage: CardFilter = ({ type }) => type !== 'package';
export const freeProductFilter: CardFilter = (card) => isNoPackage(card) && card.price === 0;

const isLastPage = ({ status, data }: Page) =>
  !status || (data?.products?.length ?? 0) < PRODUCT_COUNT;

let noteFirstCards = () => {};
/** Ends when the first cards of this run have come, or don't come. */
export const firstCards = new Promise<void>((resolve) => {
  noteFirstCards = resolve;
});

/** When the pages that are there were asked for, by their keys. */
const askedAt = new Map<string, number>();

const fetchPage = async (key: PageKey) => {
  const [, cardKey, category, page, user] = key;
  const time = Date.now();
  const reply = await homeApi
    .getCards(
      cardKey,
      { count: PRODUCT_COUNT, page, category_id: category === 'all' ? undefined : category },
      user,
    )
    .requestCache.fetcher()
    .finally(noteFirstCards);
  askedAt.set(String(key), time);
  return reply;
};

/**
 * The cards of one of the platform's lists, page by page. Pages stay for the run of the app: a section
 * or a tab that comes back shows them at once, as many as it had. They are asked for again only when the
 * user has bought or studied one of their courses or changed the list, or the platform refused it.
 */
export function useInfiniteProductSectionCards(
  cardKey: HomeCardKey,
  { category_id }: { category_id?: number } = {},
  { enabled = true, filter = isNoPackage }: SectionOptions = {},
) {
  const { userId } = useAuth();
  const kept = useKeptReply(true, `${cardKey} ${category_id}`);

  const getKey = (index: number, previous: Page | null): PageKey | null =>
    enabled && !(previous && isLastPage(previous))
      ? ['home-section-cards', cardKey, category_id ?? 'all', index + 1, userId ?? 'guest']
      : null;
  const { data, error, size, setSize, isValidating, mutate } = useSWRInfinite<Page, HttpError>(
    getKey,
    fetchPage,
    {
      revalidateFirstPage: false,
      revalidateOnFocus: false,
      revalidateOnReconnect: false,
      keepPreviousData: kept.mayShow,
    },
  );
  kept.note(data);

  const pages = data ?? NO_PAGES;
  const last = pages.at(-1);
  const isRefused = error && !isWorthRetrying(error);
  const hasMore = enabled && !isRefused && !(last && isLastPage(last));
  const isWaiting = hasMore && pages.length < size;

  const isOutdated = (page: Page, index: number) => {
    const time = askedAt.get(String(getKey(index, null))) ?? 0;
    const courses = page.data?.products ?? [];
    return hasChangedSince(cardKey, time) || courses.some(({ id }) => hasChangedSince(id, time));
  };
  const isListRefused = pages[0] ? !pages[0].status : isRefused;
  const navigation = use(NavigationContext);
  const fetchWhenDue = useLatestCallback(() => {
    if (isValidating) return;
    if (isWaiting) setSize(size);
    else if (!(navigation?.isFocused() ?? true)) return;
    else if (isListRefused || pages.some(isOutdated)) mutate();
  });
  useEffect(() => registerRequest(fetchWhenDue), [fetchWhenDue]);

  const products = joinProducts(pages, filter);
  const onLoadMore = () => {
    if (last && hasMore && !isWaiting) setSize(size + 1);
  };
  // While nothing has passed the filter there is no strip to ask for more.
  const isEmpty = products.length === 0;
  useEffect(() => {
    if (isEmpty) onLoadMore();
  }, [isEmpty, onLoadMore]);

  const isLoading = isEmpty && hasMore && !error;
  return {
    pages,
    /** As `ProductSectionList` takes it. */
    list: {
      listItems: isLoading ? SKELETON_ITEMS : products,
      isLoading,
      isLoadingMore: isWaiting && !isLoading,
      onLoadMore,
    },
  };
}

const NO_PAGES: Page[] = [];

/** A course that moved to a later page while the user was paging keeps its first place. */
function joinProducts(pages: Page[], filter: CardFilter): ProductCard[] {
  const products = new Map<number, ProductCard>();
  for (const card of pages.flatMap((page) => (page.status && page.data?.products) || [])) {
    if (filter(card) && !products.has(card.id)) products.set(card.id, card);
  }
  return [...products.values()];
}
