import { homeApi } from '#/catalogue/homeApi';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { useAuth } from '#/core/auth/useAuth';
import { useRequest } from '#/core/requests/useRequest';
import { t } from '#/texts/t';

export const FavoritesSection = () => (
  <ProductSectionList title={t('home.favorites')} isHiddenWhenEmpty {...useFavoritesSection()} />
);

function useFavoritesSection() {
  const { list } = useInfiniteProductSectionCards(
    'userFavoriteProducts',
    {},
    { enabled: useIsFavoritesWanted() },
  );
  return { ...list, onClickSeeAll: useSeeAll() };
}

/** The platform says so with another list, of which one card is enough. */
function useIsFavoritesWanted() {
  const { userId } = useAuth();
  const { data: reply } = useRequest(
    userId === null ? null : homeApi.getCards('userRecommendedProducts', { count: 1 }, userId),
    { refreshWhenHidden: true },
  );
  return reply?.status === true && reply.data?.display_favorites !== false;
}
