import type { RequestOptions } from './RequestOptions';

/** For replies that are fetched when there is none, then only on focus or when asked. */
export const hardlyChanges: RequestOptions = {
  revalidateIfStale: false,
  revalidateOnReconnect: false,
};
