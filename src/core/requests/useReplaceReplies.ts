import { unstable_serialize, useSWRConfig } from 'swr';
import { isAsked } from './cacheKeys';

/** Fetches anew what the screens in view show, and forgets the replies that no screen holds. */
export function useReplaceReplies() {
  const { mutate } = useSWRConfig();
  return async () => {
    await mutate((key) => isAsked(unstable_serialize(key)));
    await mutate((key) => !isAsked(unstable_serialize(key)), undefined);
  };
}
