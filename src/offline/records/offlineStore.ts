import { type KeyValueStore, openStore } from '#/platform/keyValueStore';

let store: KeyValueStore | undefined;

/** Opened when it is first needed: it holds whole courses. */
export function getOfflineStore(): KeyValueStore {
  store ??= openStore('sorv-offline-storage');
  return store;
}
