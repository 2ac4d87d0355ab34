/*
 * Loads the user's wishlist, filters it by the search text and runs the removal of a bookmark with
 * an undo. A pressed bookmark is first kept as `selectedItem`; confirming clears that and moves
 * the id to `deletingId` for as long as the request runs. Removal and undo both report the change
 * through `noteFavorite` once the platform has accepted it.
 */
import { useState } from 'react';
import { useNoteFavorite } from '#/catalogue/favorites/favoriteChanges';
import { courseApi } from '#/core/api/courseApi';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { accepted } from '#/core/http/accepted';
import { showUndoToast } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { useAwaited } from '#/core/requests/useAwaited';
import { t } from '#/texts/t';
import { findFavorites } from './findFavorites';

export function useFavoritesScreen() {
  const navigation = useAppNavigation();
  const { isLoggedIn } = useAuth();
  const noteFavorite = useNoteFavorite();
  // Logged out there is no call, and `favorites` falls back to an empty list.
  const [favorites = [], request] = useAwaited(
    isLoggedIn ? userApi.getWishlist() : null,
    ({ data }) => data ?? [],
  );
  const [searchQuery, setSearchQuery] = useState('');
  const [selectedItem, setSelectedItem] = useState<ProductCard>();
  const [deletingId, setDeletingId] = useState<number | null>(null);

  /** The bookmarks on other pages follow, also when this one was left. */
  async function takeOut(id: number) {
    const reply = accepted(await courseApi.unfav(id).fetchInBackground());
    noteFavorite(id, false);
    return reply;
  }

  async function putBack(id: number) {
    accepted(await courseApi.fav(id).fetchInBackground());
    noteFavorite(id, true);
  }

  const { run: remove } = useAction(async ({ id }: ProductCard) => {
    setSelectedItem(undefined);
    setDeletingId(id);
    // The default text steps in for an undefined message, not for an empty one. `finally` ends the
    // row's busy state after a failure too, and the toast is then skipped.
    const { message = t('successMessage.removeFavorite') } = await takeOut(id).finally(() =>
      setDeletingId(null),
    );
    showUndoToast({
      message,
      actionLabel: t('profile.favoritesUndo'),
      onUndo: () => putBack(id),
    });
  });

  return {
    request,
    hasFavorites: favorites.length > 0,
    filteredFavorites: findFavorites(favorites, searchQuery),
    searchQuery,
    setSearchQuery,
    onGoBack: navigation.goBack,

    selectedItem,
    deletingId,
    onFavoritePress: setSelectedItem,
    onCloseRemoveSheet: () => setSelectedItem(undefined),
    // Without a selected course a press does nothing.
    onConfirmRemove() {
      if (selectedItem) remove(selectedItem);
    },
  };
}
