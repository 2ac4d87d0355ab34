/*
 * Holds the state and requests of the sheet that puts one course into folders. The folders come
 * from a cached request that exists while there is a course. A toggle writes to the platform,
 * corrects the cached entry at once, and then fetches the folders anew; creating a folder returns
 * to the list and fetches likewise. Both also renew the general list of folders.
 */
import { useEffect, useState } from 'react';
import { useSWRConfig } from 'swr';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { accepted } from '#/core/http/accepted';
import { showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { useAwaited } from '#/core/requests/useAwaited';
import { useRequest } from '#/core/requests/useRequest';
import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { whileInView } from '#/core/requests/whileWanted';
import { type Folder, foldersApi } from '../folders/foldersApi';
import { useRevalidateFoldersList } from '../folders/useRevalidateFoldersList';

type Reply = ApiResponse<{ data: Folder[] }>;

/** Without a course the sheet is closed. */
export function useAddToFolderSheet(productId: number | undefined, onClose: () => void) {
  const visible = productId !== undefined;
  const [isCreateView, setIsCreateView] = useState(false);
  const { mutate } = useSWRConfig();
  const updateReply = useUpdateReply();
  const revalidateFoldersList = useRevalidateFoldersList();

  const call = visible ? foldersApi.getFoldersProduct(productId) : null;
  // Renewed with each opening: folders are made and emptied elsewhere, too.
  const [productFolders = [], request] = useAwaited(call, ({ data }) => data ?? [], {
    dedupingInterval: 0,
  });
  // Reads the loading state of the same call; with `revalidateOnMount` off it doesn't ask for a
  // load of its own on mounting.
  const { isValidating } = useRequest(call, { revalidateOnMount: false });

  // Not when it closes: it keeps its face while it slides away.
  useEffect(() => {
    if (visible) setIsCreateView(false);
  }, [visible]);

  // Without a course the first entry is just null, which `Promise.all` lets through.
  const refresh = () => Promise.all([call && updateReply(call), revalidateFoldersList()]);

  const { run: create, isRunning: createLoading } = useAction(async (title: string) => {
    const { message } = accepted(await foldersApi.createFolder(title).fetch());
    showInfoMessage(message);
    // Comes before the refresh, so that the list face shows meanwhile; with no folders yet,
    // `createLoading` keeps the spinner there.
    setIsCreateView(false);
    await refresh();
  });

  /** What is kept of it is right also when the page was left. */
  async function switchFolder({ id, has }: Folder) {
    if (!call || productId === undefined) return { message: undefined };
    const change = has
      ? foldersApi.removeProductFromFolder(id, productId)
      : foldersApi.setProductToFolder(id, productId);
    const reply = accepted(await change.fetchInBackground());
    // Flips the one folder in the cache without a fetch, so the row changes before `refresh` has
    // answered.
    mutate(call.requestCache.key(), (kept?: Reply) => withMembership(kept, id, !has), {
      revalidate: false,
    });
    return reply;
  }

  return {
    visible,
    productFolders,
    showFoldersLoading: productFolders.length === 0 && (isValidating || createLoading),
    request,

    isCreateView,
    openCreateView: () => setIsCreateView(true),
    showList: () => setIsCreateView(false),
    // Back leaves the form first and closes the sheet from the list.
    onBackPress: () => (isCreateView ? setIsCreateView(false) : onClose()),
    create,
    createLoading,

    async toggleFolder(folder: Folder) {
      const { message } = await whileInView(switchFolder(folder));
      showInfoMessage(message);
      await refresh();
    },
  };
}

/**
 * An empty cache stays empty. With folders 4 and 7 and id 7, folder 7 is copied with the new `has`
 * and folder 4 stays the same object.
 */
const withMembership = (reply: Reply | undefined, folderId: number, has: boolean) =>
  reply && {
    ...reply,
    data: reply.data?.map((folder) => (folder.id === folderId ? { ...folder, has } : folder)),
  };
