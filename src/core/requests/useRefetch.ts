import { useSWRConfig } from 'swr';
import type { RequestHandle } from '#/core/http/HttpService';

/** Asks anew for a reply that something else than its own screen has changed, if it is shown anywhere. */
export function useRefetch() {
  const { mutate } = useSWRConfig();
  return (handle: RequestHandle<unknown>) => mutate(handle.requestCache.key());
}
