import { logDeviceCall } from './deviceLog';
import type { StorePurchase } from './storeBilling';

declare global {
  /** Takes the pretended store off this device. */
  var isAppStoreMissing: boolean | undefined;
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
