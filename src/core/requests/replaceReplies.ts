import { unstable_serialize } from 'swr';
import { isAsked } from './cacheKeys';
import { mutateReplies } from './replies';

/** Fetches anew what the screens in view show, and forgets the replies that no screen holds. */
export async function replaceReplies() {
  await mutateReplies((key) => isAsked(unstable_serialize(key)));
  await mutateReplies((key) => !isAsked(unstable_serialize(key)), undefined);
}
