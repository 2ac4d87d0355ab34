import { initCache } from 'swr/_internal';

/** Those of this run: they outlive the page that Android makes anew, but not the sign-in. */
export const [replies, mutateReplies, , , forgetReplies] = initCache(new Map(), {
  // Each request decides by itself what is due: see `useRenewals`.
  initFocus: () => () => {},
  initReconnect: () => () => {},
}) as NonNullable<ReturnType<typeof initCache>>;
