import { homeApi } from '#/catalogue/homeApi';
import { useAuth } from '#/core/auth/useAuth';
import { useRequestImmutable } from '#/core/requests/useRequestImmutable';
import { orderSections } from './homeSections';

export function useHomescreen() {
  const authScope = useAuth().userId ?? 'guest';
  const { data: overview } = useRequestImmutable(homeApi.getUserOverview(authScope), {
    refreshWhenHidden: true,
  });

  return {
    authScope,
    /** Null until the platform has said which it offers the user. */
    orderedSections: overview?.status ? orderSections(overview.data.slider_order) : null,
  };
}
