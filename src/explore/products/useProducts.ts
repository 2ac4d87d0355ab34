/*
 * Fetches up to COUNT cards of the list that listType names and titles the screen to match.
 */
import { useLayoutEffect } from 'react';
import { homeApi } from '#/catalogue/homeApi';
import { useAuth } from '#/core/auth/useAuth';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAwaited } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';

const COUNT = 20;

/** The courses of one of the user's own lists. */
export function useProducts({ listType }: RootParams['Products']) {
  const { userId } = useAuth();
  const navigation = useAppNavigation();
  const isRecent = listType === 'recent';

  // Runs before the screen is painted, and again only when the kind of list changes.
  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: t(isRecent ? 'home.lastViewed' : 'home.suggestedCourses'),
      }),
    [isRecent],
  );

  const card = isRecent ? 'userRecentViewProduct' : 'userRecommendedProducts';
  // A reply without products becomes an empty list, which ProductsScreen tells apart from
  // undefined, its sign for waiting.
  return useAwaited(
    homeApi.getCards(card, { count: COUNT }, userId ?? 'guest'),
    ({ data }) => data?.products ?? [],
  );
}
