import { useSWRConfig } from 'swr';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { noteOwnListChange } from '#/core/product/ownCourseChanges';
import type { ProductCard } from '#/core/records/ProductCard';
import { renewReplies } from '#/core/requests/renewals';
import { noteFavorite } from './favoriteChanges';

/** Turns a course's bookmark wherever it shows, and takes one that was removed off the favourites. */
export function useNoteFavorite() {
  const { userId } = useAuth();
  const { mutate } = useSWRConfig();
  return (productId: number, isFavorite: boolean) => {
    const wishlist = userApi.getWishlist().requestCache.key();
    noteFavorite(userId, productId, isFavorite);
    noteOwnListChange('userFavoriteProducts');
    if (isFavorite) {
      // Home may show the bookmark and the list that it belongs to.
      renewReplies();
      // Due also when the favourites were open a moment ago.
      mutate(wishlist);
      return;
    }
    mutate(
      wishlist,
      (list?: ApiResponse<{ data: ProductCard[] }>) =>
        list?.status ? { ...list, data: list.data?.filter(({ id }) => id !== productId) } : list,
      { revalidate: false },
    );
  };
}
