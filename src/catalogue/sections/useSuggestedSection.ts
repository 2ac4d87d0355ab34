/*
 * Ties the platform's suggestions to the login: `enabled` is false for a guest, so the request is
 * null and `shouldRender` is false.
 */
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useInfiniteProductSectionCards } from './useInfiniteProductSectionCards';

/** The courses that the platform suggests to the user; nothing for a guest. */
export function useSuggestedSection() {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { products, isLoading, isLoadingMore, loadMore, listItems } =
    useInfiniteProductSectionCards('userRecommendedProducts', {}, { enabled: isLoggedIn });

  return {
    shouldRender: isLoggedIn && (isLoading || products.length > 0),
    list: {
      listItems,
      isLoading,
      isLoadingMore,
      onLoadMore: loadMore,
      // Opens the page of the suggested list itself, not the search that `useSeeAll` leads to.
      onClickSeeAll: () => navigation.navigate('Products', { listType: 'suggested' }),
    },
  };
}
