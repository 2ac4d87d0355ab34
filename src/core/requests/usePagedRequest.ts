import { useEffect, useState } from 'react';
import { unstable_serialize, useSWRConfig } from 'swr';
import type { RequestHandle } from '#/core/http/HttpService';
import { countPages } from './countPages';
import { useAwaited } from './useAwaited';
import { useFailureMessage } from './useFailureMessage';
import { useKeptReply } from './useKeptReply';
import { wholeList } from './wholeList';

/**
 * The wanted page of a numbered list. Until it is there the former one stays, also when it doesn't
 * come, which is said once.
 */
export function usePagedRequest<Query extends { page: number; limit: number } | null, Body>(
  query: Query,
  handle: RequestHandle<Body> | null,
  turnTo?: (page: number) => void,
) {
  const [reply, { isLoading, failure, renewalFailure, ...request }] = useAwaited(
    handle,
    wholeList,
    { dedupingInterval: 0 },
  );
  const kept = useKeptReply(true);
  kept.note(reply);
  const [newest, setNewest] = useState({ query, reply });
  if (reply && reply !== newest.reply) setNewest({ query, reply });
  const shown = reply || !kept.mayShow ? { query, reply } : newest;
  const isLoaded = shown.reply !== undefined;

  useFailureMessage(isLoaded ? (failure ?? renewalFailure) : undefined);
  useForgottenFailure(unstable_serialize(handle?.requestCache.key()));

  const counts = countPages(shown.reply, shown.query?.limit ?? 1);
  const isRefused = isLoaded && failure !== undefined;
  return {
    reply: shown.reply,
    /** What the shown page was asked for with. */
    shownQuery: shown.query,
    loaded: isLoaded,
    /** Another page is on its way while the former one shows. */
    isPageLoading: isLoaded && isLoading,
    ...counts,
    /** For the selector under the list. A page that didn't come is asked for again when it is pressed again. */
    pager: {
      currentPage: (isRefused ? shown.query : query)?.page ?? 1,
      totalPages: counts.totalPages,
      onPageChange(page: number) {
        if (isRefused && page === query?.page) request.reload();
        else turnTo?.(page);
      },
    },
    /** Of the first page that is seen. */
    request: {
      ...request,
      isLoading: !isLoaded && isLoading,
      failure: isLoaded ? undefined : failure,
    },
  };
}

/**
 * Who chooses a page again that didn't come waits for the new answer, not for the old one. One that only
 * couldn't be renewed is there.
 */
function useForgottenFailure(key: string) {
  const { cache, mutate } = useSWRConfig();
  useEffect(
    () => () => {
      const { data, error } = cache.get(key) ?? {};
      const page = data?.status ? wholeList(data) : undefined;
      if (error || page !== data) mutate(key, page, { revalidate: false });
    },
    [key, cache, mutate],
  );
}
