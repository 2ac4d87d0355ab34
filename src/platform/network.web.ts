import { createObservable } from './createObservable';
import type { NetworkState } from './network';

/** A browser can't tell Wi-Fi from other networks; downloads that ask for it may run. */
const readState = (): NetworkState => ({
  connected: navigator.onLine,
  connectionWifi: true,
  isMobileData: false,
});

const network = createObservable(readState());
export const getNetworkState = network.get;
export const subscribeToNetwork = network.subscribe;

export async function recheckNetwork(): Promise<void> {
  network.set(readState());
}

export async function watchNetwork(): Promise<void> {
  window.addEventListener('online', recheckNetwork);
  window.addEventListener('offline', recheckNetwork);
}
