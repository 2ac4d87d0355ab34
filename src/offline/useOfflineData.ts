import { use, useSyncExternalStore } from 'react';
import { OfflineContext } from './OfflineContext';
import type { CacheDB } from './records/CacheDB';

/** What is picked from the signed-in person's records; draws again when another value takes its place. */
export function useOfflineData<Value>(pick: (db: CacheDB) => Value): Value {
  const { db } = use(OfflineContext);
  return useSyncExternalStore(db.subscribe, () => pick(db));
}
