/*
 * Loads a folder's courses page by page and handles taking one out, with an undo. A removal goes
 * to the platform first, is then cut from the cached first page, and finally the list is reset.
 * Each change of membership also renews the general list of folders. The list is reset when the
 * screen loses focus as well.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { accepted } from '#/core/http/accepted';
import { showInfoMessage, showUndoToast } from '#/core/messages';
import type { RootParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { useFailureMessage } from '#/core/requests/useFailureMessage';
import { useRequestInfinite } from '#/core/requests/useRequestInfinite';
import { useLatestCallback } from '#/core/useLatestCallback';
import { t } from '#/texts/t';
import { foldersApi } from '../folders/foldersApi';
import { useRevalidateFoldersList } from '../folders/useRevalidateFoldersList';

/**
 * Courses asked for with each page.
 */
const PAGE_LIMIT = 10;

export function useFolderDetailScreen({ id, title, showCreatedToast }: RootParams['Folder']) {
  const navigation = useAppNavigation();
  const revalidateFoldersList = useRevalidateFoldersList();
  const [selectedItem, setSelectedItem] = useState<ProductCard>();
  const list = useRequestInfinite(
    (page) => foldersApi.getProduct(id, page, PAGE_LIMIT),
    'products',
  );
  useFailureMessage(list.request.renewalFailure);

  // Whoever comes back may have added courses, or watched some.
  const startAnew = useLatestCallback(() => list.reset());
  // The effect does nothing on focus but returns `startAnew` as its cleanup, which runs on blur
  // and on unmounting. `useCallback` is needed: a new function per render would run the cleanup,
  // and so the reset, on each render.
  useFocusEffect(useCallback(() => startAnew, [startAnew]));

  useEffect(() => {
    if (!showCreatedToast) return;
    showInfoMessage(t('folders.folderCreated', { title }), { position: 'top' });
    // Clears the route's flag, so that the toast doesn't come again for the same folder.
    navigation.setParams({ showCreatedToast: undefined });
  }, [showCreatedToast]);

  /** It is out of the folder also when the platform doesn't send the list again. */
  const leaveOut = useLatestCallback((course: ProductCard) => {
    // Just the first page is edited: of 10 courses 9 remain. If no page is loaded, the reset alone
    // has to do.
    const [page] = list.data;
    if (page) {
      const products = page.data?.products.filter(({ id }) => id !== course.id) ?? [];
      list.mutatePage(0, { ...page, data: { products } }, { revalidate: false });
    }
    // Comes after the edit, so the course is already gone from the cache when the list starts
    // over.
    startAnew();
  });

  /** Their number shows on the folder's card, too, wherever the user has gone meanwhile. */
  async function takeOut(course: ProductCard) {
    const call = foldersApi.removeProductFromFolder(id, course.id);
    const reply = accepted(await call.fetchInBackground());
    revalidateFoldersList();
    return reply;
  }

  async function putBack(course: ProductCard) {
    accepted(await foldersApi.setProductToFolder(id, course.id).fetchInBackground());
    revalidateFoldersList();
    // Here the course isn't inserted by hand; the reset list brings it back.
    startAnew();
  }

  const { run: remove, isRunning: removing } = useAction(async (course: ProductCard) => {
    setSelectedItem(undefined);
    const { message } = await takeOut(course);
    leaveOut(course);
    const names = { course: course.title ?? '', folder: title };
    // `||` also replaces an empty message, unlike a default value.
    showUndoToast({
      message: message || t('folders.courseRemovedFromFolder', names),
      actionLabel: t('folders.restore'),
      onUndo: () => putBack(course),
    });
  });

  return {
    products: list.items,
    request: list.request,
    isLoadingMore: list.isLoadingMore,
    onEndReached: list.loadMore,
    onGoBack: navigation.goBack,
    onAddCoursesPress: () =>
      navigation.navigate('AddCoursesToFolder', { folderId: id, folderTitle: title }),

    selectedItem,
    removing,
    onRemovePress: setSelectedItem,
    onCloseRemoveSheet: () => setSelectedItem(undefined),
    // Without a selected course nothing is sent.
    onConfirmRemove() {
      if (selectedItem) remove(selectedItem);
    },
  };
}
