import { logDeviceCall } from './deviceLog';
import { openStore } from './keyValueStore';
import { createRandomId } from './randomId';
import type { PaidPurchase, StorePurchase } from './storeBilling';

declare global {
  /** Takes the pretended store off this device. */
  var isAppStoreMissing: boolean | undefined;
}

const account = openStore('app-store');

/** The demo server keeps the store's books: its platform uses up what was paid. */
async function askStore<Reply>(request?: RequestInit): Promise<Reply> {
  const buyer = account.getString('buyer') ?? createRandomId();
  account.set('buyer', buyer);
  return (await fetch(`/app-store/${buyer}`, request)).json();
}

export async function isStoreReady(): Promise<boolean> {
  logDeviceCall('billing', 'isReady');
  return !globalThis.isAppStoreMissing;
}

/** Stands in for the store's own screens: whoever sits here, or a test, answers the browser's dialog. */
export async function buyInStore({ sku, payload }: StorePurchase): Promise<string | null> {
  logDeviceCall('billing', 'buy', sku);
  if (!globalThis.confirm(sku)) return null;
  const { token } = await askStore<PaidPurchase>({ method: 'POST', body: payload });
  return token;
}

export async function listStorePurchases(): Promise<PaidPurchase[]> {
  logDeviceCall('billing', 'listPurchases');
  return globalThis.isAppStoreMissing ? [] : askStore();
}
