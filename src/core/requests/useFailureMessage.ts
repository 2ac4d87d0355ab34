import { useEffect } from 'react';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';

interface Answer {
  data?: ApiResponse;
  error?: unknown;
}

/**
 * Says once why a page's request brought nothing: it didn't get through, or the server refused it with
 * a reason. Another subject may fail anew. The result tells whether it has failed.
 */
export function useFailureMessage({ data, error }: Answer, subject?: unknown): boolean {
  const failure = error ?? (data?.status === false ? data.message : undefined);
  const hasFailed = Boolean(failure);
  useEffect(() => {
    if (hasFailed) showErrorMessage(parseErrorMessage(failure));
  }, [hasFailed, subject]);
  return hasFailed;
}
