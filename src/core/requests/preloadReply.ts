import { preload } from 'swr';
import type { RequestHandle } from '#/core/http/HttpService';

/** Asks for what a page will show before it is there, and ends when the reply has come. */
export const preloadReply = ({ requestCache: { key, fetcher } }: RequestHandle<unknown>) =>
  // The page meets the failure itself, and asks again.
  preload(key(), fetcher).catch(() => {});
