import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { hasChangedSince } from '#/core/product/ownCourseChanges';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import type { ProductCard } from '#/core/records/ProductCard';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { registerRequest } from '#/core/requests/renewals';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { useLatestCallback } from '#/core/useLatestCallback';
import { type HomeCards, homeApi } from '../homeApi';
import { SKELETON_ITEMS } from './skeletonItems';

const PRODUCT_COUNT = 10;

type CardFilter = (card: ProductCard) => boolean;

interface SectionOptions {
  enabled?: boolean;
  filter?: CardFilter;
}

const isNoPackage: CardFilter = ({ type }) => type !== 'package';
export const freeProductFilter: CardFilter = (card) => isNoPackage(card) && card.price === 0;

const lastingCards = {
  isLasting: true,
  isLast: ({ status, data }: ApiResponse<{ data: HomeCards }>) =>
    !status || (data?.products?.length ?? 0) < PRODUCT_COUNT,
  refreshWhenHidden: true,
  revalidateOnFocus: false,
  revalidateOnReconnect: false,
};

let noteFirstCards = () => {};
/** Ends when the first cards of this run have come, or don't come. */
export const firstCards = new Promise<void>((resolve) => {
  noteFirstCards = resolve;
});

/**
 * The cards of one of the platform's lists, page by page. They are asked for again only when the user
 * has bought or studied one of their courses or changed the list, or the platform refused it.
 */
export function useInfiniteProductSectionCards(
  cardKey: HomeCardKey,
  { category_id }: { category_id?: number } = {},
  { enabled = true, filter = isNoPackage }: SectionOptions = {},
) {
  const { userId } = useAuth();
  const { items, data, error, size, startedAt, isReachedEnd, ...cards } = useRequestInfinite(
    (page) =>
      enabled
        ? homeApi.getCards(cardKey, { count: PRODUCT_COUNT, page, category_id }, userId ?? 'guest')
        : null,
    'products',
    lastingCards,
  );
  const [first] = data;
  const isRefused = error && !isWorthRetrying(error);
  const hasMore = enabled && !isRefused && !isReachedEnd;
  const isWaiting = hasMore && data.length < size;

  const navigation = use(NavigationContext);
  const renewWhenDue = useLatestCallback(() => {
    // The next page comes by itself.
    if (isWaiting || !(navigation?.isFocused() ?? true)) return;
    const isListRefused = first ? !first.status : isRefused;
    const subjects = [cardKey, ...items.map(({ id }) => id)];
    if (isListRefused || subjects.some((one) => hasChangedSince(one, startedAt))) cards.renew();
  });
  useEffect(() => registerRequest(renewWhenDue), [renewWhenDue]);

  const isAnswered = Boolean(first ?? error);
  useEffect(() => {
    if (isAnswered) noteFirstCards();
  }, [isAnswered]);

  const products = items.filter(filter);
  const onLoadMore = () => {
    if (first && hasMore && !isWaiting) cards.loadMore();
  };
  // While nothing has passed the filter there is no strip to ask for more.
  const isEmpty = products.length === 0;
  useEffect(() => {
    if (isEmpty) onLoadMore();
  }, [isEmpty, onLoadMore]);

  const isLoading = isEmpty && hasMore && !error;
  return {
    pages: data,
    /** As `ProductSectionList` takes it. */
    list: {
      listItems: isLoading ? SKELETON_ITEMS : products,
      isLoading,
      isLoadingMore: isWaiting && !isLoading,
      onLoadMore,
    },
  };
}
