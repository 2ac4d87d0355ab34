import { logDeviceCall } from './deviceLog';
import type { PaidPurchase, StorePurchase } from './storeBilling';

declare global {
  /** Takes the pretended store off this device. */
  var isAppStoreMissing: boolean | undefined;
  /** What was paid in the pretended store, and never told to the platform. */
  var storePurchases: PaidPurchase[] | undefined;
}

export async function connectStore(): Promise<boolean> {
  logDeviceCall('billing', 'connect');
  return !globalThis.isAppStoreMissing;
}

export async function disconnectStore(): Promise<void> {
  logDeviceCall('billing', 'disconnect');
}

/** Stands in for the store's own screens: whoever sits here, or a test, answers the browser's dialog. */
export async function buyInStore({ sku }: StorePurchase): Promise<string | null> {
  logDeviceCall('billing', 'buy', sku);
  return globalThis.confirm(sku) ? `bought-${sku}` : null;
}

export async function listStorePurchases(): Promise<PaidPurchase[]> {
  logDeviceCall('billing', 'listPurchases');
  return globalThis.storePurchases ?? [];
}
