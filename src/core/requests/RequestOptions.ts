import type { SWRConfiguration } from 'swr';

/** How a cached request differs from the common way. */
export type RequestOptions = Pick<
  SWRConfiguration,
  | 'refreshWhenHidden'
  | 'revalidateOnFocus'
  | 'revalidateOnReconnect'
  | 'revalidateIfStale'
  | 'revalidateOnMount'
  | 'keepPreviousData'
  | 'shouldRetryOnError'
  | 'dedupingInterval'
>;
