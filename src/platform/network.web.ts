import type { NetworkState } from './network';

type Listener = (state: NetworkState) => void;

/** A browser can't tell Wi-Fi from other networks; downloads that ask for it may run. */
const readState = (): NetworkState => ({ connected: navigator.onLine, connectionWifi: true });

let current = readState();
const listeners = new Set<Listener>();

function publish() {
  current = readState();
  for (const listener of listeners) listener(current);
}

export async function watchNetwork(): Promise<void> {
  window.addEventListener('online', publish);
  window.addEventListener('offline', publish);
}

export const getNetworkState = () => current;

export function subscribeToNetwork(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export async function recheckNetwork(): Promise<void> {
  publish();
}
