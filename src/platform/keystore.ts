import { requireOptionalNativeModule } from 'expo';

/** See `modules/keystore`; tests run without it. All wait for a keystore that fails, and then fail with it. */
interface Keystore {
  seal(text: string): string;
  unseal(sealed: string): string;
  /** The sealed key of stores that were encrypted as a whole; null when there is none. */
  getFormerKey(): string | null;
}

export const keystore = requireOptionalNativeModule<Keystore>('Keystore');
