import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { settings } from './settings';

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

/** Follows the network from now on, and asks the platform now and then whether it can be reached. */
export async function watchNetwork(): Promise<void> {
  NetInfo.configure({
    reachabilityUrl: settings.HEALTH_URL,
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
  publish(await NetInfo.fetch());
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
