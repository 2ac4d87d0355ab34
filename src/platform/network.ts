import NetInfo from '@react-native-community/netinfo';
import { createObservable } from './createObservable';
import { settings } from './settings';

export interface NetworkState {
  /** The device is connected to a network, whether or not the platform answers. */
  connected: boolean;
  /** Wi-Fi is switched on, whether or not it is connected. */
  connectionWifi: boolean;
  /** What is loaded now may cost the person money. */
  isMobileData: boolean;
}

const network = createObservable<NetworkState>({
  connected: false,
  connectionWifi: false,
  isMobileData: false,
});
export const getNetworkState = network.get;
export const subscribeToNetwork = network.subscribe;

/** The system also speaks up when only the signal is stronger or weaker. */
function tellChange(next: NetworkState) {
  if (JSON.stringify(next) !== JSON.stringify(network.get())) network.set(next);
}

/** How long a start waits for the system to look at its networks. */
const PATIENCE_MS = 1_000;

/** Follows the network from now on, and asks the platform now and then whether it can be reached. */
export async function watchNetwork(): Promise<void> {
  NetInfo.configure({
    reachabilityUrl: settings.HEALTH_URL,
    reachabilityMethod: 'GET',
    reachabilityTest: async (reply) => reply.status === 200,
    reachabilityLongTimeout: 40_000,
    reachabilityShortTimeout: 3_000,
    reachabilityRequestTimeout: 8_000,
    reachabilityShouldRun: () => settings.HEALTH_URL !== undefined,
    reachabilityHeaders: { platform: 'application' },
    shouldFetchWiFiSSID: false,
    useNativeReachability: false,
  });
  await new Promise<void>((resolve) => {
    setTimeout(resolve, PATIENCE_MS);
    NetInfo.addEventListener(({ type, isConnected, isWifiEnabled }) => {
      // Said at first, before the system has looked: no reason to show anyone an offline page.
      if (type === 'unknown') return;
      tellChange({
        connected: isConnected === true,
        connectionWifi: isWifiEnabled === true,
        isMobileData: type === 'cellular',
      });
      resolve();
    });
  });
}

export async function recheckNetwork(): Promise<void> {
  await NetInfo.refresh();
}
