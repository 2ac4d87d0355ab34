import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { hasChangedSince } from '#/core/product/ownCourseChanges';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import type { ProductCard } from '#/core/records/ProductCard';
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
  isLast: ({ data }: ApiResponse<{ data: HomeCards }>) =>
    (data?.products?.length ?? 0) < PRODUCT_COUNT,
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
  const { items, data, error, startedAt, isLoading, isLoadingMore, isSeeking, loadMore, renew } =
    useRequestInfinite(
      (page) =>
        enabled
          ? homeApi.getCards(
              cardKey,
              { count: PRODUCT_COUNT, page, category_id },
              userId ?? 'guest',
            )
          : null,
      'products',
      { ...lastingCards, isShown: filter },
    );

  const navigation = use(NavigationContext);
  const renewWhenDue = useLatestCallback(() => {
    if (!(navigation?.isFocused() ?? true)) return;
    const subjects = [cardKey, ...items.map(({ id }) => id)];
    renew(subjects.some((one) => hasChangedSince(one, startedAt)));
  });
  useEffect(() => registerRequest(renewWhenDue), [renewWhenDue]);

  const isAnswered = Boolean(data[0] ?? error);
  useEffect(() => {
    if (isAnswered) noteFirstCards();
  }, [isAnswered]);

  return {
    pages: data,
    /** As `ProductSectionList` takes it. */
    list: {
      listItems: isLoading ? SKELETON_ITEMS : items,
      isLoading,
      isLoadingMore,
      isSeeking,
      onLoadMore: loadMore,
    },
  };
}
