import { NavigationContext } from '@react-navigation/native';
import { use, useEffect } from 'react';
import useSWR, { type Arguments, unstable_serialize, useSWRConfig } from 'swr';
import type { ApiResponse } from '#/core/http/ApiResponse';
import { accepted } from '#/core/http/accepted';
import type { HttpError } from '#/core/http/HttpError';
import type { RequestHandle } from '#/core/http/HttpService';
import { useLatestCallback } from '#/core/useLatestCallback';
import { addAsker, isAskedInView, sendFor } from './cacheKeys';
import type { RequestOptions } from './RequestOptions';
import { useKeptReply } from './useKeptReply';
import { useRenewals } from './useRenewals';

/**
 * A call's reply through the request cache: the cached one at once, a fresh one when the cache's rules
 * say so. Null asks for nothing. A covered screen fetches nothing until it shows again.
 */
export function useRequest<Body>(handle: RequestHandle<Body> | null, options: RequestOptions = {}) {
  // State holders outside any screen have no navigation: they are always in view.
  const navigation = use(NavigationContext);
  const isInView = useLatestCallback(
    () => options.refreshWhenHidden || (navigation?.isFocused() ?? true),
  );

  const key = handle?.requestCache.key() ?? null;
  const cacheKey = unstable_serialize(key);
  const isActive = () => isInView() || isAskedInView(cacheKey);
  const { cache } = useSWRConfig();
  const ask = async (call: RequestHandle<Body>, wanted: Arguments) => {
    const wantedKey = unstable_serialize(wanted);
    // What is there already is renewed a frame later. By then the next call may be in its place.
    if (wantedKey !== cacheKey) return cache.get(wantedKey)?.data;
    const reply = await sendFor(cacheKey, call.requestCache.fetcher);
    // A refusal doesn't take the place of what came before it.
    if (reply && cache.get(cacheKey)?.data?.status) accepted(reply);
    return reply;
  };
  const kept = useKeptReply(options.keepPreviousData);
  const response = useSWR<ApiResponse<Body>, HttpError>(
    key,
    handle && ((wanted: Arguments) => ask(handle, wanted)),
    {
      ...options,
      keepPreviousData: kept.mayShow,
      isVisible: isActive,
      isPaused: () => !isActive(),
    },
  );
  // The cache tells of a reply that says again what a page was opened with only if `isLoading` is read.
  kept.note(response.isLoading ? undefined : response.data);

  useEffect(() => addAsker(cacheKey, isInView), [cacheKey, isInView]);
  useRenewals({ cacheKey, isInView, options, fetchAnew: () => response.mutate() });

  return response;
}
