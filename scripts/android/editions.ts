interface Edition {
  /** The name under which phones and stores know the app. */
  packageName: string;
  /** The store's own app, which takes the payments. */
  store?: string;
}

const GENERAL: Edition = { packageName: 'org.sorvenda.app' };

/** By the setting `TargetStore`. Both stores lead to updates under one name. */
const STORE_EDITIONS: Partial<Record<string, Edition>> = {
  Cafebazaar: { packageName: 'org.sorvenda.cafebazaar', store: 'com.farsitel.bazaar' },
  Myket: { packageName: 'org.sorvenda.cafebazaar', store: 'ir.mservices.market' },
};

export const readEdition = ({ TargetStore = '' }: NodeJS.ProcessEnv): Edition =>
  STORE_EDITIONS[TargetStore] ?? GENERAL;
