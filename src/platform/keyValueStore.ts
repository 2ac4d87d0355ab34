import { createMMKV } from 'react-native-mmkv';
import { documentsFolder } from './files';
import { tryToStore } from './tryToStore';

/** Small texts and numbers that outlive the app, read and written at once. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  /** False when there is no room for it. */
  set(key: string, value: string | number): boolean;
  remove(key: string): void;
  getKeys(): string[];
}

const FOLDER = `${documentsFolder}/stores`.replace('file://', '');

/** In the app's private storage, without a key that could be lost; secrets are sealed by themselves. */
export function openStore(name: string): KeyValueStore {
  const store = createMMKV({
    id: name,
    path: FOLDER,
    // Else one that was cut off while it was written begins anew, without anything.
    recoveryStrategy: 'recover-on-error',
  });
  return {
    getString: (key) => store.getString(key),
    getNumber: (key) => store.getNumber(key),
    set: (key, value) => tryToStore(() => store.set(key, value)),
    // The module tells whether there was one, which an effect would take for its end.
    remove: (key) => void store.remove(key),
    getKeys: () => store.getAllKeys(),
  };
}
