/*
 * Gathers the state and the requests of a campaign page. The slug fetches the campaign with its
 * categories, while category, sort and page make up the query for its courses. A choice goes
 * through want, which changes that query and so the courses asked for.
 */
import { useState } from 'react';
import { countPages } from '#/core/requests/countPages';
import { useAwaited } from '#/core/requests/useAwaited';
import { usePagedRequest } from '#/core/requests/usePagedRequest';
import { useWantedPage } from '#/core/requests/useWantedPage';
import { readDate } from '#/core/time/readDate';
import { t } from '#/texts/t';
import { type FestivalCategory, type FestivalSort, festivalApi } from './festivalApi';

const PAGE_SIZE = 10;

/**
 * Without an id the query carries no category_id, and the selected category matches this entry as
 * undefined equals undefined.
 */
const ALL_CATEGORIES: FestivalCategory = { name: t('common.all') };

/**
 * An end 90,000 ms ahead gives 90. A date that is missing counts as 1970 and gives a large
 * negative number, as a campaign long over would.
 */
const secondsUntil = (time: string | undefined) =>
  ((readDate(time)?.getTime() ?? 0) - Date.now()) / 1000;

export function useFestival(slug: string) {
  const [{ category, sort, page }, want] = useWantedPage({
    category: ALL_CATEGORIES,
    sort: 'popularity' as FestivalSort,
  });
  const [showFilter, setShowFilter] = useState(false);

  // A reply without a campaign counts as no data, so the screen stays on the request's own state.
  const [{ festival, categories = [] } = {}, request] = useAwaited(
    festivalApi.festival({ slug }),
    ({ data }) => data?.festival && data,
  );

  const query = { limit: PAGE_SIZE, page, sort, slug, category_id: category.id };
  const found = usePagedRequest(query, festivalApi.festivalProducts(query), (chosen) =>
    want({ page: chosen }),
  );
  const { totalCount, totalPages } = countPages(found.reply?.data, PAGE_SIZE);
  return {
    festival,
    request,
    remainingTime: secondsUntil(festival?.time_period?.expire_at),
    /** The strip runs from the right: all, then from the server's last to its first. */
    categories: [ALL_CATEGORIES, ...categories.toReversed()],
    selectedCategory: category,
    onTapCategory(chosen: FestivalCategory) {
      if (chosen.id !== category.id) want({ category: chosen });
    },
    products: found.reply?.data?.products ?? [],
    productsRequest: found.request,
    isLoadingProducts: found.isPageLoading || found.request.isLoading,
    pager: { ...found.pager, totalPages },
    totalResultCount: totalCount,
    sort,
    setSort: (chosen: FestivalSort) => want({ sort: chosen, page }),
    showFilter,
    setShowFilter,
  };
}
