import { useLayoutEffect } from 'react';
import { homeApi } from '#/catalogue/homeApi';
import { useAuth } from '#/core/auth/useAuth';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useRequest } from '#/core/requests/useRequest';
import { t } from '#/texts/t';

const COUNT = 20;

/** The courses of one of the user's own lists; undefined until they are there. */
export function useProducts(listType: RootParams['Products']['listType'] | undefined) {
  const { userId } = useAuth();
  const navigation = useAppNavigation();
  const isRecent = listType === 'recent';

  useLayoutEffect(
    () =>
      navigation.setOptions({
        headerTitle: t(isRecent ? 'home.lastViewed' : 'home.suggestedCourses'),
      }),
    [isRecent],
  );

  const card = isRecent ? 'userRecentViewProduct' : 'userRecommendedProducts';
  const { data } = useRequest(
    listType ? homeApi.getCards(card, { count: COUNT }, userId ?? 'guest') : null,
  );
  return data?.status ? (data.data?.products ?? []) : undefined;
}
