import { homeApi } from '#/catalogue/homeApi';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { useAuth } from '#/core/auth/useAuth';
import { useAwaited } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';

const PRODUCT_LIMIT = 15;

/** The fields of which a campaign over all courses shows the most popular ones. */
export const FIELDS = [
  { id: 235656, name: t('festival.language') },
  { id: 333231, name: t('festival.engineering') },
  { id: 1049, name: t('festival.programming') },
];

/** The most popular paid courses of a field, and the way to all of them. */
export function useFestivalAllProduct(category: (typeof FIELDS)[number]) {
  const { userId } = useAuth();
  const query = { category_id: category.id, count: PRODUCT_LIMIT };
  const [data = []] = useAwaited(
    homeApi.getCards('mostRateProductMonetary', query, userId ?? 'guest'),
    (reply) => reply.data?.products,
  );

  return {
    title: t('festival.most_festival_favorite_products', category),
    data,
    onClickSeeAll: useSeeAll({ sortBy: 'most_viewed', costType: 'not_free', category }),
  };
}
