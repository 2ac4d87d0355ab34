import type { PropsWithChildren } from 'react';
import { AppState } from 'react-native';
import { SWRConfig, type SWRConfiguration } from 'swr';
import { showNetworkErrorMessage } from '#/core/messages';
import { navigationRef } from '#/core/navigation/navigationRef';
import { subscribeToNetwork } from '#/platform/network';
import { isWorthRetrying } from './isWorthRetrying';
import { fetchMissingReplies } from './missingReplies';

/** Keeps replies in memory for the run, and says when the screen in view asks for fresh ones. */
export const RequestCacheProvider = ({ children }: PropsWithChildren) => (
  <SWRConfig value={cacheRules}>{children}</SWRConfig>
);

const cacheRules: SWRConfiguration = {
  provider: () => new Map(),
  errorRetryInterval: 2_000,
  shouldRetryOnError: isWorthRetrying,
  initFocus(revalidate) {
    const onFocus = () => {
      revalidate();
      fetchMissingReplies();
    };
    let appState = AppState.currentState;
    const appStates = AppState.addEventListener('change', (next) => {
      if (next === 'active' && appState !== 'active') onFocus();
      appState = next;
    });
    const stopNavigation = navigationRef.addListener('state', onFocus);
    return () => {
      appStates.remove();
      stopNavigation();
    };
  },
  initReconnect(revalidate) {
    let wasConnected = true;
    return subscribeToNetwork(({ connected }) => {
      if (connected) {
        revalidate();
        fetchMissingReplies();
      } else if (wasConnected) {
        showNetworkErrorMessage();
      }
      wasConnected = connected;
    });
  },
};
