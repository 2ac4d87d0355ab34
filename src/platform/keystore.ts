import { requireOptionalNativeModule } from 'expo';

/** See `modules/keystore`; tests run without it. All wait for a keystore that fails, and then fail with it. */
interface Keystore {
  seal(text: string): string;
  unseal(sealed: string): string;
}

export const keystore = requireOptionalNativeModule<Keystore>('Keystore');
