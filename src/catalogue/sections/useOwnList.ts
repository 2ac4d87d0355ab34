import { useAuth } from '#/core/auth/useAuth';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { HomeCardKey } from '#/core/records/HomeCardKey';
import { useInfiniteProductSectionCards } from './useInfiniteProductSectionCards';

/** A list of the user's own that has a page, too; a guest has none. */
export function useOwnList(cardKey: HomeCardKey, page: RootParams['Products']) {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { list } = useInfiniteProductSectionCards(cardKey, {}, { enabled: isLoggedIn });
  return { ...list, onClickSeeAll: () => navigation.navigate('Products', page) };
}
