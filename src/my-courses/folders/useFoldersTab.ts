/*
 * Holds the state and the actions of the folders' tab. `create` and `change` send a request, close
 * the sheet and then have the folder list fetched again; renaming and deleting both run through
 * `change`. `pendingFolderId` marks the changed folder from the accepted reply until the fresh
 * list is in, and `isBusy` covers the requests themselves.
 */
import { useState } from 'react';
import { accepted } from '#/core/http/accepted';
import type { RequestHandle } from '#/core/http/HttpService';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSheets } from '#/widgets/sheets/useSheets';
import { type Folder, foldersApi } from './foldersApi';
import { useFoldersList } from './useFoldersList';
import { useRevalidateFoldersList } from './useRevalidateFoldersList';

/** The face that the sheet over the folders shows. */
export type FolderSheet =
  { kind: 'create' } | { kind: 'options' | 'rename' | 'delete'; folder: Folder };

export function useFoldersTab() {
  const navigation = useAppNavigation();
  const list = useFoldersList();
  const revalidateFoldersList = useRevalidateFoldersList();
  const { sheet, open, close } = useSheets<FolderSheet>();
  const [pendingFolderId, setPendingFolderId] = useState<number>();

  const { run: create, isRunning: isCreating } = useAction(async (title: string) => {
    // If the request or `accepted` throws, nothing below runs: the sheet isn't closed and the list
    // isn't fetched again.
    const { id } = accepted(await foldersApi.createFolder(title).fetch());
    close(sheet);
    revalidateFoldersList();
    // A reply without an id still closes the sheet and refreshes the list, but there is no folder
    // to go to.
    if (id !== undefined) navigation.navigate('Folder', { id, title, showCreatedToast: true });
  });

  const { run: change, isRunning: isChanging } = useAction(
    async ({ id }: Folder, call: RequestHandle) => {
      const { message } = accepted(await call.fetch());
      close(sheet);
      showInfoMessage(message);
      // Set before the refresh starts, so that the row is marked for as long as it shows old data.
      // The refresh isn't awaited, so the action ends without it. The mark is cleared only if it
      // is still this folder's: if folder 7 is changed while folder 4's refresh runs, the end of
      // that refresh finds 7 and leaves it.
      setPendingFolderId(id);
      revalidateFoldersList().then(() =>
        setPendingFolderId((current) => (current === id ? undefined : current)),
      );
    },
  );

  return {
    ...list,
    pendingFolderId,
    // One function each for good, so that the sheet's coming and going redraws no folder.
    openFolder: useLatestCallback(({ id, title = '' }: Folder) =>
      navigation.navigate('Folder', { id, title }),
    ),

    sheet,
    openSheet: open,
    createFolder: () => open({ kind: 'create' }),
    editFolder: useLatestCallback((folder: Folder) => open({ kind: 'options', folder })),
    // Wrapped so that an argument from the caller, such as a press event, doesn't reach `close`,
    // which can take a sheet.
    closeSheet: () => close(),
    isBusy: isCreating || isChanging,
    create,
    // The request is made here, but `change` fetches it, so both kinds of change share the same
    // steps afterwards.
    rename: (folder: Folder, title: string) =>
      change(folder, foldersApi.editFolder(folder.id, title)),
    remove: (folder: Folder) => change(folder, foldersApi.removeFolder(folder.id)),
  };
}
