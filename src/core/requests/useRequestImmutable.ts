/*
 * Asks as `useRequest` does, with `hardlyChanges` as the defaults; an option that the caller
 * passes overrides its counterpart there.
 */
import type { RequestHandle } from '#/core/http/HttpService';
import { hardlyChanges } from './hardlyChanges';
import type { RequestOptions } from './RequestOptions';
import { useRequest } from './useRequest';

export const useRequestImmutable = <Body>(
  handle: RequestHandle<Body> | null,
  options?: RequestOptions,
) => useRequest(handle, { ...hardlyChanges, ...options });
