import { createMMKV } from 'react-native-mmkv';
import { documentsFolder } from './files';
import { takeOverFormerStore } from './formerStores';
import { noteUnread } from './unread';

/** Small texts and numbers that outlive the app, read and written at once. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  /** False when the phone has no room for it: what somebody does or writes must not end in that. */
  set(key: string, value: string | number): boolean;
  remove(key: string): void;
  getKeys(): string[];
}

const FOLDER = `${documentsFolder}/stores`.replace('file://', '');

/** In the app's private storage, without a key that could be lost; secrets are sealed by themselves. */
export function openStore(name: string): KeyValueStore {
  const store = createMMKV({ id: name, path: FOLDER });
  try {
    takeOverFormerStore(name, store);
  } catch (error) {
    noteUnread(error);
  }
  return {
    getString: (key) => store.getString(key),
    getNumber: (key) => store.getNumber(key),
    set(key, value) {
      try {
        store.set(key, value);
        return true;
      } catch (error) {
        console.warn('Something can’t be stored', error);
        return false;
      }
    },
    remove: (key) => store.remove(key),
    getKeys: () => store.getAllKeys(),
  };
}
