import { useSWRConfig } from 'swr';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { createRunMemory } from '#/core/createRunMemory';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { noteOwnListChange } from '#/core/product/ownCourseChanges';
import type { ProductCard } from '#/core/records/ProductCard';
import { renewReplies } from '#/core/requests/renewals';

/**
 * What the user changed, beside the flag that the courses' records had before. Lists keep their records
 * and rows are recycled: a card that scrolls back in finds its bookmark here, until a newer record
 * says otherwise.
 */
const changes = createRunMemory<{ recorded: boolean; chosen: boolean }>();

const keyOf = (userId: number | null, productId: number) => `${userId} ${productId}`;

export function useIsFavorite(productId: number, recorded: boolean) {
  const { userId } = useAuth();
  const change = changes.useValue(keyOf(userId, productId));
  return change?.recorded === recorded ? change.chosen : recorded;
}

/** Turns a course's bookmark wherever it shows, and takes one that was removed off the favourites. */
export function useNoteFavorite() {
  const { userId } = useAuth();
  const { mutate } = useSWRConfig();
  return (productId: number, isFavorite: boolean) => {
    const wishlist = userApi.getWishlist().requestCache.key();
    changes.set(keyOf(userId, productId), { recorded: !isFavorite, chosen: isFavorite });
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
