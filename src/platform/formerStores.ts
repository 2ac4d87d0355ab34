import { File, Paths } from 'expo-file-system';
import { createMMKV, type MMKV } from 'react-native-mmkv';
import { keystore } from './keystore';
import { unseal } from './secrets';

/**
 * Takes over what an installed app has kept in a store that was encrypted as a whole. Whatever breaks this
 * off, the next start goes on with it; what was written meanwhile is newer, and stays.
 */
export function takeOverFormerStore(name: string, store: MMKV) {
  const file = new File(Paths.document, 'mmkv', name);
  if (!file.exists) return;
  const sealedKey = keystore?.getFormerKey();
  // Without one nothing will ever open it.
  if (sealedKey) {
    const encryptionKey = unseal(sealedKey);
    if (!encryptionKey) return;
    copy(createMMKV({ id: name, encryptionKey, encryptionType: 'AES-256' }), store);
  }
  file.delete();
  new File(`${file.uri}.crc`).delete();
}

const isNumber = (key: string) => /^(userid|usageTime|watchedVideo)$|DismissedAt_/.test(key);

function copy(former: MMKV, store: MMKV) {
  for (const key of former.getAllKeys().filter((key) => !store.contains(key))) {
    const value = isNumber(key) ? former.getNumber(key) : sealSecrets(key, former.getString(key));
    if (value !== undefined) store.set(key, value);
  }
}

/** Fails when the keystore does: none may be lost on the way. */
function sealSecrets(key: string, text: string | undefined) {
  if (key === 'token') return text && keystore?.seal(text);
  if (!key.startsWith('unconfirmedPurchases_')) return text;
  return text?.replace(/"token":"([^"]+)"/g, (_, token) => `"token":"${keystore?.seal(token)}"`);
}
