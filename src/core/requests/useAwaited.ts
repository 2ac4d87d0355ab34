import { useState } from 'react';
import { type KeyedMutator, unstable_serialize } from 'swr';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { RequestHandle } from '#/core/http/HttpService';
import type { Failure } from './Failure';
import type { RequestOptions } from './RequestOptions';
import { useRequest } from './useRequest';

export interface AwaitedRequest<Body = object> {
  isLoading: boolean;
  /** Why there is nothing to show. */
  failure?: Failure;
  /** Why what shows couldn't be renewed. */
  renewalFailure?: Failure;
  /** Another try: the page waits again, as it did at first. */
  reload(): void;
  mutate: KeyedMutator<ApiResponse<Body>>;
}

/**
 * What a page stands or falls with, as `read` finds it in the call's reply, and the way it comes. A
 * reply without it counts as a refusal, which leaves what the same call brought before.
 */
export function useAwaited<Body, Data>(
  handle: RequestHandle<Body> | null,
  read: (reply: ApiResponse<Body>) => Data | null | undefined,
  options?: RequestOptions,
): [data: Data | undefined, request: AwaitedRequest<Body>] {
  const { data: reply, error, mutate } = useRequest(handle, options);
  const subject = unstable_serialize(handle?.requestCache.key());
  const [shown, setShown] = useState({ subject, reply });

  const find = (one?: ApiResponse<Body>) => (one?.status && read(one)) || undefined;
  const found = find(reply);
  const former = shown.subject === subject ? shown.reply : undefined;
  const newest = reply && !found ? former : reply;
  if (newest !== shown.reply || subject !== shown.subject) setShown({ subject, reply: newest });

  const data = found ?? find(newest);
  const trouble = error ?? (found ? undefined : reply);
  return [
    data,
    {
      isLoading: handle !== null && !data && !trouble,
      failure: data ? undefined : trouble,
      renewalFailure: data && trouble,
      reload: () => void mutate(undefined, { revalidate: true }),
      mutate,
    },
  ];
}
