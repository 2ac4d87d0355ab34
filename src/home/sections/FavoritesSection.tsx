/*
 * Shows the user's favourite courses, provided that another reply allows it. useIsFavoritesWanted
 * reads a flag that comes with the recommended list, and its answer enables the request for the
 * favourites themselves.
 */
import { homeApi } from '#/catalogue/homeApi';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { useAuth } from '#/core/auth/useAuth';
import { useAwaited } from '#/core/requests/useAwaited';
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
  const [cards] = useAwaited(
    userId === null ? null : homeApi.getCards('userRecommendedProducts', { count: 1 }, userId),
    ({ data }) => data ?? {},
    { refreshWhenHidden: true },
  );
  // Only an explicit false switches the section off; a missing flag counts as wanted. For a guest
  // nothing is requested, so cards stays undefined and the answer is no.
  return cards !== undefined && cards.display_favorites !== false;
}
