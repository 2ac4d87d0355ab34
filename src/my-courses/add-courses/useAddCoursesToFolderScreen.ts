/*
 * Drives the screen on which the user ticks courses to put into one folder. Three sources meet
 * here: a page of the user's courses, the ticks that `folderTicks` keeps per folder, and the ids
 * the folder already holds, which are merged into the ticks when they arrive. Confirming sends the
 * ticked ids that the folder did not hold, shows a message and goes back. Until the held ids are
 * known the request counts as loading, since new and old ticks can't be told apart before that.
 */
import { useEffect, useState } from 'react';
import { accepted } from '#/core/http/accepted';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import type { ProductCard } from '#/core/records/ProductCard';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { useLatestCallback } from '#/core/useLatestCallback';
import { t } from '#/texts/t';
import { foldersApi } from '../folders/foldersApi';
import { useRevalidateFoldersList } from '../folders/useRevalidateFoldersList';
import { MY_COURSES_PAGE_LIMIT, useMyCoursesList } from '../list/useMyCoursesList';
import {
  clearFolderCourseSelection,
  setFolderCourseSelection,
  useFolderCourseSelection,
} from './folderTicks';

/** How many of a folder's courses open ticked. */
const KNOWN_LIMIT = 100;

/** One after the other, also when the user leaves meanwhile. */
async function addCourses(folderId: number, courseIds: number[]) {
  for (const courseId of courseIds) {
    accepted(await foldersApi.setProductToFolder(folderId, courseId).fetchInBackground());
  }
  // Reached after the last course went in; a call that rejects ends the loop and leaves the ticks
  // as they are.
  clearFolderCourseSelection(folderId);
}

export function useAddCoursesToFolderScreen(folderId: number) {
  const navigation = useAppNavigation();
  const revalidateFoldersList = useRevalidateFoldersList();
  const [page, setPage] = useState(1);
  const list = useMyCoursesList(
    { page, limit: MY_COURSES_PAGE_LIMIT, sort: 'study', direction: 'desc', type: 'all' },
    setPage,
  );

  const selectedIds = useFolderCourseSelection(folderId);
  // Ticks made before the answer are kept and repeats dropped: found [3, 4] with ticked [4, 9]
  // gives [3, 4, 9].
  const existingIds = useExistingIds(folderId, (ids) =>
    setFolderCourseSelection(folderId, [...new Set([...ids, ...selectedIds])]),
  );
  // With [3, 4] in the folder and [3, 4, 9] ticked, [9] is left to send, and `selectedCount` is 1.
  const newIds = selectedIds.filter((id) => !existingIds?.includes(id));

  const { run: confirm, isRunning: submitting } = useAction(async () => {
    // In `finally`, because some courses may have gone in before a later one failed.
    const adding = addCourses(folderId, newIds).finally(() => {
      revalidateFoldersList();
    });
    await whileInView(adding);
    showInfoMessage(t('folders.coursesAddedToFolder', { n: newIds.length }), { position: 'top' });
    navigation.goBack();
  });

  return {
    products: list.products,
    pager: list.pager,
    request: { ...list.request, isLoading: list.request.isLoading || existingIds === undefined },
    /** The user owns none that could be ticked. */
    hasNoCourses: list.loaded && list.totalCount === 0,
    shownPage: list.shownQuery.page,
    onGoBack: navigation.goBack,

    selectedIds,
    selectedCount: newIds.length,
    submitting,
    // One function for good, so that a tick redraws its own row only.
    onToggleSelect: useLatestCallback(({ id }: ProductCard) =>
      setFolderCourseSelection(
        folderId,
        selectedIds.includes(id) ? selectedIds.filter((one) => one !== id) : [...selectedIds, id],
      ),
    ),
    onConfirm: () => confirm(),
  };
}

/** The courses that the folder held when the page opened; none when that can't be learnt. */
function useExistingIds(folderId: number, onFound: (ids: number[]) => void) {
  const [existingIds, setExistingIds] = useState<number[]>();
  const tell = useLatestCallback(onFound);

  useEffect(() => {
    let isWanted = true;
    const learn = (ids: number[]) => {
      if (!isWanted) return;
      setExistingIds(ids);
      tell(ids);
    };
    // A falsy status, missing products and a rejected call all end as an empty list, so the
    // loading state ends too.
    foldersApi
      .getProduct(folderId, 1, KNOWN_LIMIT)
      .fetchInBackground()
      .then(({ status, data }) => learn((status && data?.products?.map(({ id }) => id)) || []))
      .catch(() => learn([]));
    // An answer for an earlier folder, or after unmounting, is dropped by this flag.
    return () => {
      isWanted = false;
    };
  }, [folderId, tell]);

  return existingIds;
}
