import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';

export interface NetworkState {
  /** The device is connected to a network, whether or not the platform answers. */
  connected: boolean;
  /** Wi-Fi is switched on, whether or not it is connected. */
  connectionWifi: boolean;
}

type Listener = (state: NetworkState) => void;

let current: NetworkState = { connected: false, connectionWifi: false };
const listeners = new Set<Listener>();

function publish({ isConnected, isWifiEnabled }: NetInfoState) {
  current = { connected: isConnected === true, connectionWifi: isWifiEnabled === true };
  for (const listener of listeners) listener(current);
}

/** Follows the network from now on; the probe's address tells whether the platform can be reached. */
export function startNetworkMonitor(probeAddress: string) {
  NetInfo.configure({
    reachabilityUrl: probeAddress,
    reachabilityMethod: 'GET',
    reachabilityTest: async (reply) => reply.status === 200,
    reachabilityLongTimeout: 40_000,
    reachabilityShortTimeout: 3_000,
    reachabilityRequestTimeout: 8_000,
    reachabilityShouldRun: () => true,
    reachabilityHeaders: { platform: 'application' },
    shouldFetchWiFiSSID: false,
    useNativeReachability: false,
  });
  NetInfo.addEventListener(publish);
}

export const getNetworkState = () => current;

export function subscribeToNetwork(listener: Listener): () => void {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

export async function recheckNetwork(): Promise<void> {
  await NetInfo.refresh();
}
