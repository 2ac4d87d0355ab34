import { useUpdateReply } from '#/core/requests/useUpdateReply';
import { foldersApi } from './foldersApi';

/** For whatever changed a folder or what is in it. */
export function useRevalidateFoldersList() {
  const updateReply = useUpdateReply();
  return () => updateReply(foldersApi.getFolders());
}
