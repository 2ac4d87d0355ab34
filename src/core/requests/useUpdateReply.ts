import { useSWRConfig } from 'swr';
import { accepted } from '#/core/http/accepted';
import type { RequestHandle } from '#/core/http/HttpService';

/**
 * Brings a kept reply up to date, also for a page that is covered. The change that made it old has
 * succeeded without that: when no good reply comes, the old one stays.
 */
export function useUpdateReply() {
  const { mutate } = useSWRConfig();
  return async <Body>(call: RequestHandle<Body>) => {
    const reply = call.fetchInBackground().then(accepted<Body>);
    await mutate(call.requestCache.key(), reply, { revalidate: false }).catch(() => {});
  };
}
