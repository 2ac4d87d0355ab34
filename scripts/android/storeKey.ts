import { createPublicKey } from 'node:crypto';
import { type Environment, readEdition } from './editions';

/** With a wrong key whatever is paid in the store counts as forged, or ends the app. */
export function checkStoreKey(env: Environment) {
  const { TargetStore, STORE_PUBLIC_KEY = '' } = env;
  const { store } = readEdition(env);
  if (!store || (STORE_PUBLIC_KEY.length === store.keyLength && isRsaKey(STORE_PUBLIC_KEY))) return;
  throw new Error(
    `The edition for ${TargetStore} needs STORE_PUBLIC_KEY: the RSA key of that store's billing, ` +
      `${store.keyLength} characters of Base64. ${STORE_PUBLIC_KEY.length} were given.`,
  );
}

function isRsaKey(text: string): boolean {
  try {
    const key = createPublicKey({ key: Buffer.from(text, 'base64'), format: 'der', type: 'spki' });
    return key.asymmetricKeyType === 'rsa';
  } catch {
    return false;
  }
}
