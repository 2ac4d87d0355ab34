import { useSyncExternalStore } from 'react';
import { getNetworkState, subscribeToNetwork } from '#/platform/network';

/** Whether the device is connected to a network, and whether its Wi-Fi is switched on. */
export const useConnectionStatus = () => useSyncExternalStore(subscribeToNetwork, getNetworkState);
