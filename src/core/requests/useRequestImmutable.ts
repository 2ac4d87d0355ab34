import type { RequestHandle } from '#/core/http/HttpService';
import type { RequestOptions } from './RequestOptions';
import { useRequest } from './useRequest';

/** For replies that hardly change: fetched when there is none, then only on focus or when asked. */
export const useRequestImmutable = <Body>(
  handle: RequestHandle<Body> | null,
  options?: RequestOptions,
) => useRequest(handle, { revalidateIfStale: false, revalidateOnReconnect: false, ...options });
