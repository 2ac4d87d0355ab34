import { keystore } from './keystore';

/** Those of this run, by their sealed texts: a keystore that fails is waited for only once. */
const secrets = new Map<string, string | undefined>();

/** Makes a secret fit to be stored: only this phone can read it again. */
export function seal(secret: string): string {
  // Without the keystore it serves until the app ends, and must not open another run's secret.
  let sealed = `unsealed ${Date.now()}-${secrets.size}`;
  try {
    sealed = keystore?.seal(secret) ?? sealed;
  } catch (error) {
    console.warn('The keystore failed', error);
  }
  secrets.set(sealed, secret);
  return sealed;
}

/** Nothing while the keystore fails; the next start may find it well again. */
export function unseal(sealed: string): string | undefined {
  if (!secrets.has(sealed)) {
    try {
      secrets.set(sealed, keystore?.unseal(sealed));
    } catch (error) {
      secrets.set(sealed, undefined);
      console.warn('A secret can’t be read now', error);
    }
  }
  return secrets.get(sealed);
}
