import { randomUUID } from 'expo-crypto';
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

/** Made once and kept by the system's keystore: the stores hold the user's token. */
function readEncryptionKey(): string {
  const existing = getItem(ENCRYPTION_KEY);
  if (existing) return existing;
  const created = randomUUID().replaceAll('-', '');
  setItem(ENCRYPTION_KEY, created);
  return created;
}

export function openStore(name: string): KeyValueStore {
  const store = createMMKV({
    id: name,
    encryptionKey: readEncryptionKey(),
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
