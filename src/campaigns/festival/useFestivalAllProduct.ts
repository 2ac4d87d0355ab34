import { homeApi } from '#/catalogue/homeApi';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { defaultFilter } from '#/core/records/ExploreParams';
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
export function useFestivalAllProduct({ id, name }: (typeof FIELDS)[number]) {
  const { userId } = useAuth();
  const navigation = useAppNavigation();
  const query = { category_id: id, count: PRODUCT_LIMIT };
  const [data = []] = useAwaited(
    homeApi.getCards('mostRateProductMonetary', query, userId ?? 'guest'),
    (reply) => reply.data?.products,
  );

  return {
    title: t('festival.most_festival_favorite_products', { name }),
    data,
    onClickSeeAll: () =>
      navigation.navigate('Explore', {
        startWithSearch: false,
        sortBy: 'most_viewed',
        filters: {
          ...defaultFilter,
          categories: [{ id, name }],
          publishStatus: 'published',
          costType: 'not_free',
        },
      }),
  };
}
