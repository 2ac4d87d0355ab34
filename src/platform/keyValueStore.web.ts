/*
 * Keeps all stores in the page's one local storage, apart by a prefix: `draft` in `notes` lies at
 * `notes/draft`. Everything is kept as text, so a number is turned back when it is read.
 */
import type { KeyValueStore } from './keyValueStore';
import { tryToStore } from './tryToStore';

/** Kept in the browser's local storage, unencrypted: the browser build is for trying and testing. */
export function openStore(name: string): KeyValueStore {
  const fullKey = (key: string) => `${name}/${key}`;
  const getString = (key: string) => localStorage.getItem(fullKey(key)) ?? undefined;
  return {
    getString,
    getNumber: (key) => {
      const text = getString(key);
      // Without this check a missing key would give NaN.
      return text === undefined ? undefined : Number(text);
    },
    set: (key, value) => tryToStore(() => localStorage.setItem(fullKey(key), String(value))),
    remove: (key) => localStorage.removeItem(fullKey(key)),
    // Other stores' keys are left out, and the prefix is cut off: `notes/draft` becomes `draft`.
    getKeys: () =>
      Array.from(localStorage, (_, place) => localStorage.key(place) ?? '')
        .filter((key) => key.startsWith(fullKey('')))
        .map((key) => key.slice(fullKey('').length)),
  };
}
