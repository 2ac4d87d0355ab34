import { preload } from 'swr';
import type { ApiResponse } from '#/core/http/ApiResponse';
import type { RequestHandle } from '#/core/http/HttpService';

/** Asks for what a page will show before it is there. Ends with the reply, or with nothing. */
export const preloadReply = <Body>({
  requestCache: { key, fetcher },
}: RequestHandle<Body>): Promise<ApiResponse<Body> | undefined> =>
  // The page meets the failure itself, and asks again.
  preload(key(), fetcher).catch(() => undefined);
