import { useState } from 'react';
import { useAwaited } from '#/core/requests/useAwaited';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequest } from '#/core/requests/useRequest';
import { readDate } from '#/core/time/readDate';
import { t } from '#/texts/t';
import { type FestivalCategory, type FestivalSort, festivalApi } from './festivalApi';

const PAGE_SIZE = 10;

const ALL_CATEGORIES: FestivalCategory = { name: t('common.all') };

const secondsUntil = (time: string | undefined) =>
  ((readDate(time)?.getTime() ?? 0) - Date.now()) / 1000;

export function useFestival(slug: string) {
  const [category, setCategory] = useState(ALL_CATEGORIES);
  const [page, setPage] = useState(1);
  const [sort, setSort] = useState<FestivalSort>('popularity');
  const [showFilter, setShowFilter] = useState(false);

  const [{ festival, categories = [] } = {}, request] = useAwaited(
    festivalApi.festival({ slug }),
    ({ data }) => data?.festival && data,
  );

  const query = { limit: PAGE_SIZE, page, sort, slug, category_id: category.id };
  const found = useRequest(festivalApi.festivalProducts(query));
  // Another page, order or category that doesn't come leaves the courses that are there.
  const [products, setProducts] = useState<typeof found.data>();
  if (found.data?.status && found.data !== products) setProducts(found.data);
  const isMissing = products !== undefined && products !== found.data;
  useFailureMessage(isMissing ? found : {}, JSON.stringify(query));

  const total = products?.data?.pagination?.total ?? 0;
  return {
    festival,
    request,
    remainingTime: secondsUntil(festival?.time_period?.expire_at),
    /** The strip runs from the right: all, then from the server's last to its first. */
    categories: [ALL_CATEGORIES, ...categories.toReversed()],
    selectedCategory: category,
    onTapCategory(chosen: FestivalCategory) {
      if (chosen.id !== category.id) setPage(1);
      setCategory(chosen);
    },
    products: products?.data?.products ?? [],
    productsFailure: products ? undefined : (found.error ?? found.data),
    reloadProducts: () => found.mutate(undefined, { revalidate: true }),
    /** While a page that failed is tried again, the former one stays. */
    isLoadingProducts: !found.data && !found.error,
    currentPage: page,
    totalPage: Math.ceil(total / PAGE_SIZE),
    onTapPage: setPage,
    totalResultCount: total,
    sort,
    setSort,
    showFilter,
    setShowFilter,
  };
}
