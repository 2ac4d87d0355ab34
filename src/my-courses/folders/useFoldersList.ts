import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { offerRetry } from '#/core/requests/offerRetry';
import { useRequest } from '#/core/requests/useRequest';
import { useLatestCallback } from '#/core/useLatestCallback';
import { foldersApi } from './foldersApi';

/** The user's folders in the platform's order, asked for whenever their page shows, and only then. */
export function useFoldersList() {
  const { isLoggedIn } = useAuth();
  const request = useRequest(isLoggedIn ? foldersApi.getFolders() : null, {
    revalidateOnMount: false,
    revalidateOnFocus: false,
    dedupingInterval: 0,
  });
  const { data, error, mutate } = request;
  const refetch = useLatestCallback(() => void mutate());
  useFocusEffect(useCallback(() => refetch(), [refetch]));

  return {
    folders: (data?.status && data.data) || [],
    isLoading: isLoggedIn && data === undefined && error === undefined,
    ...offerRetry(request),
  };
}
