import { foldersApi } from './foldersApi';
import { useUpdateReply } from './useUpdateReply';

/** For whatever changed a folder or what is in it. */
export function useRevalidateFoldersList() {
  const updateReply = useUpdateReply();
  return () => updateReply(foldersApi.getFolders());
}
