import type { KeyValueStore } from '#/platform/keyValueStore';

/** The value under a key; null when there is none or its text can't be read. */
export function getJson<Value>(store: KeyValueStore, key: string): Value | null {
  try {
    return JSON.parse(store.getString(key) ?? 'null') || null;
  } catch (error) {
    console.warn('load settings failed', error);
    return null;
  }
}

/** Without a value the key goes. Tells whether the phone had room for it. */
export function setJson(store: KeyValueStore, key: string, value: object | null): boolean {
  if (value) return store.set(key, JSON.stringify(value));
  store.remove(key);
  return true;
}
