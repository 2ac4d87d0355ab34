import { useEffect } from 'react';
import type { useProfile } from '#/account/useProfile';
import { showFailureAtTop } from './showAtTop';

/** Says once why a page has no profile to show. */
export function useMissingProfile({
  data,
  error,
  loaded,
}: Pick<ReturnType<typeof useProfile>, 'data' | 'error' | 'loaded'>) {
  const failure = loaded ? undefined : (error ?? data);
  const isMissing = failure !== undefined;
  useEffect(() => {
    if (isMissing) showFailureAtTop(failure);
  }, [isMissing]);
}
