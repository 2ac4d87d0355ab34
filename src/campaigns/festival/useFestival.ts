import { useState } from 'react';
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

  const { data: reply } = useRequest(slug ? festivalApi.festival({ slug }) : null);
  const { data: found, error } = useRequest(
    slug
      ? festivalApi.festivalProducts({
          limit: PAGE_SIZE,
          page,
          sort,
          slug,
          category_id: category.id,
        })
      : null,
  );

  // What was shown last stays when the server refuses.
  const [festival, setFestival] = useState({ reply, remainingTime: 0 });
  if (reply?.status && reply.data?.festival && reply !== festival.reply) {
    const { time_period } = reply.data.festival;
    setFestival({ reply, remainingTime: secondsUntil(time_period?.expire_at) });
  }
  const [products, setProducts] = useState(found);
  if (found?.status && found !== products) setProducts(found);

  const { data } = festival.reply ?? {};
  const total = products?.data?.pagination?.total ?? 0;
  return {
    festival: data?.festival,
    remainingTime: festival.remainingTime,
    /** The strip runs from the right: all, then from the server's last to its first. */
    categories: [ALL_CATEGORIES, ...(data?.categories ?? []).toReversed()],
    selectedCategory: category,
    onTapCategory(chosen: FestivalCategory) {
      if (chosen.id !== category.id) setPage(1);
      setCategory(chosen);
    },
    products: products?.data?.products ?? [],
    /** While a page that failed is tried again, the former one stays. */
    isLoadingProducts: !found && !error,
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
