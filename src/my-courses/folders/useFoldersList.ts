import { useFocusEffect } from '@react-navigation/native';
import { useAuth } from '#/core/auth/useAuth';
import { useAwaited } from '#/core/requests/useAwaited';
import { useLatestCallback } from '#/core/useLatestCallback';
import { foldersApi } from './foldersApi';

/** The user's folders in the platform's order, asked for whenever their page shows, and only then. */
export function useFoldersList() {
  const { isLoggedIn } = useAuth();
  const [folders = [], request] = useAwaited(
    isLoggedIn ? foldersApi.getFolders() : null,
    ({ data }) => data ?? [],
    { revalidateOnMount: false, revalidateOnFocus: false, dedupingInterval: 0 },
  );
  useFocusEffect(useLatestCallback(() => void request.mutate()));

  return { folders, request };
}
