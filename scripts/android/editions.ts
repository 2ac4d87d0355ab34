export type Environment = Record<string, string | undefined>;

interface Edition {
  /** The name under which phones and stores know the app. */
  packageName: string;
  /** What sells it. */
  store?: Store;
}

export interface Store {
  /** Its own app, which takes the payments. */
  packageName: string;
  /** Of the public key of its billing, as Base64. */
  keyLength: number;
}

const GENERAL: Edition = { packageName: 'org.sorvenda.app' };

/** By the setting `TargetStore`. Both stores lead to updates under one name. */
const STORE_EDITIONS: Partial<Record<string, Edition>> = {
  Cafebazaar: {
    packageName: 'org.sorvenda.cafebazaar',
    store: { packageName: 'com.farsitel.bazaar', keyLength: 280 },
  },
  Myket: {
    packageName: 'org.sorvenda.cafebazaar',
    store: { packageName: 'ir.mservices.market', keyLength: 216 },
  },
};

export function readEdition({ TargetStore }: Environment): Edition {
  if (!TargetStore) return GENERAL;
  const edition = STORE_EDITIONS[TargetStore];
  if (edition) return edition;
  const names = Object.keys(STORE_EDITIONS).join(', ');
  throw new Error(
    `There is no edition "${TargetStore}": TargetStore is ${names}, or nothing for the general one.`,
  );
}
