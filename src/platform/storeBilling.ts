import { requireNativeModule } from 'expo';
import { settings } from './settings';

export interface StorePurchase {
  /** The product's name in the store. */
  sku: string;
  /** Comes back with the purchase, and ties it to its order. */
  payload: string;
  /** Has the store charge the price that the platform has set. */
  priceToken?: string;
}

export interface PaidPurchase {
  /** As it was handed to the store, with the order in it. */
  payload: string;
  /** Proves the purchase. */
  token: string;
}

/** See `modules/store-billing`. */
interface StoreBilling {
  isReady(publicKey: string): Promise<boolean>;
  buy(publicKey: string, sku: string, payload: string, priceToken?: string): Promise<string | null>;
  listPurchases(publicKey: string): Promise<PaidPurchase[]>;
}

/** Asked for only where it is used: most phones have no such store. */
const billing = () => requireNativeModule<StoreBilling>('StoreBilling');

const { STORE_PUBLIC_KEY = '' } = settings;

/** Whether the store that sells this edition is on this phone, and can take payments. */
export const isStoreReady = async () => billing().isReady(STORE_PUBLIC_KEY);

/** Sells a product on the store's own screens. Gives the token that proves it, or null without a purchase. */
export const buyInStore = async ({ sku, payload, priceToken }: StorePurchase) =>
  billing().buy(STORE_PUBLIC_KEY, sku, payload, priceToken);

/** What the buyer has paid in the store and the platform hasn't used up yet. */
export const listStorePurchases = async () => billing().listPurchases(STORE_PUBLIC_KEY);
