import type { KeyValueStore } from './keyValueStore';

/** Kept in the browser's local storage, unencrypted: the browser build is for trying and testing. */
export function openStore(name: string): KeyValueStore {
  const listeners = new Set<(key: string) => void>();
  const fullKey = (key: string) => `${name}/${key}`;
  const getString = (key: string) => localStorage.getItem(fullKey(key)) ?? undefined;
  const tell = (key: string) => {
    for (const listener of listeners) listener(key);
  };
  return {
    getString,
    getNumber: (key) => {
      const text = getString(key);
      return text === undefined ? undefined : Number(text);
    },
    set: (key, value) => {
      localStorage.setItem(fullKey(key), String(value));
      tell(key);
    },
    remove: (key) => {
      localStorage.removeItem(fullKey(key));
      tell(key);
    },
    subscribe: (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
  };
}
