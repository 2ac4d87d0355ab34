import { randomUUID } from 'expo-crypto';
import { Directory, Paths } from 'expo-file-system';
import { getItem, setItem } from 'expo-secure-store';
import { createMMKV } from 'react-native-mmkv';

/** Small texts and numbers that outlive the app, read and written at once. */
export interface KeyValueStore {
  getString(key: string): string | undefined;
  getNumber(key: string): number | undefined;
  set(key: string, value: string | number): void;
  remove(key: string): void;
  getKeys(): string[];
}

const ENCRYPTION_KEY = 'sorv-store-key';

/** The key in the system's keystore; null when there is none, or the keystore is damaged. */
function readKey(tries = 2): string | null {
  try {
    return getItem(ENCRYPTION_KEY);
  } catch (error) {
    // A busy keystore fails, too.
    if (tries > 1) return readKey(tries - 1);
    console.warn('The keystore failed', error);
    return null;
  }
}

function makeKey(): string {
  // What another key has closed stays closed, and to read it with this one could end the app.
  const stores = new Directory(Paths.document, 'mmkv');
  if (stores.exists) stores.delete();
  const key = randomUUID().replaceAll('-', '');
  try {
    setItem(ENCRYPTION_KEY, key);
  } catch (error) {
    // It serves until the app ends.
    console.warn('The keystore failed', error);
  }
  return key;
}

/** Made once and kept by the system's keystore: the stores hold the user's token. */
let encryptionKey: string | undefined;

export function openStore(name: string): KeyValueStore {
  encryptionKey ??= readKey() ?? makeKey();
  const store = createMMKV({
    id: name,
    encryptionKey,
    encryptionType: 'AES-256',
  });
  return {
    getString: (key) => store.getString(key),
    getNumber: (key) => store.getNumber(key),
    set: (key, value) => store.set(key, value),
    remove: (key) => store.remove(key),
    getKeys: () => store.getAllKeys(),
  };
}
