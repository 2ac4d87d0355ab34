import { useLayoutEffect } from 'react';
import { homeApi } from '#/catalogue/homeApi';
import { useAuth } from '#/core/auth/useAuth';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAcceptedReply } from '#/core/requests/useAcceptedReply';
import { useRequest } from '#/core/requests/useRequest';
import { t } from '#/texts/t';

const COUNT = 20;

/** The courses of one of the user's own lists. */
export function useProducts({ listType }: RootParams['Products']) {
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
  const { data, error, mutate } = useRequest(
    homeApi.getCards(card, { count: COUNT }, userId ?? 'guest'),
  );
  const reply = useAcceptedReply(data, `${userId} ${card}`);
  return {
    /** Undefined until they are there. */
    products: reply && (reply.data?.products ?? []),
    /** Why there are none: the call's error, or a reply that refused. */
    failure: error ?? data,
    reload: () => mutate(undefined, { revalidate: true }),
  };
}
