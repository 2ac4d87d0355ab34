/*
 * Puts its children under one SWR configuration and ties three events to a renewal of replies:
 * return to the app, navigation and reconnection. Each effect subscribes once on mount and hands
 * React its unsubscriber, so unmounting ends the listening. Returning to the app or coming online
 * also retries pictures.
 */
import { retryPictures } from 'design-system/foundation';
import { type PropsWithChildren, useEffect } from 'react';
import { AppState } from 'react-native';
import { SWRConfig, type SWRConfiguration } from 'swr';
import { showNetworkErrorMessage } from '#/core/messages';
import { navigationRef } from '#/core/navigation/navigationRef';
import { getNetworkState, subscribeToNetwork } from '#/platform/network';
import { retryLater } from './cacheKeys';
import { isWorthRetrying } from './isWorthRetrying';
import { renewReplies } from './renewals';
import { replies } from './replies';

/** Keeps replies in memory for the run, and says when the screen in view asks for fresh ones. */
export function RequestCacheProvider({ children }: PropsWithChildren) {
  useEffect(renewOnReturnToApp, []);
  useEffect(renewOnNavigation, []);
  useEffect(renewOnReconnect, []);
  return <SWRConfig value={cacheRules}>{children}</SWRConfig>;
}

const cacheRules: SWRConfiguration = {
  provider: () => replies,
  onErrorRetry: retryLater,
  shouldRetryOnError: isWorthRetrying,
};

function renewOnReturnToApp() {
  let appState = AppState.currentState;
  const subscription = AppState.addEventListener('change', (next) => {
    // Only a change into "active" counts: background, inactive, active renews once, at the last
    // step.
    if (next === 'active' && appState !== 'active') {
      renewReplies();
      retryPictures();
    }
    appState = next;
  });
  return () => subscription.remove();
}

const renewOnNavigation = () => navigationRef.addListener('state', () => renewReplies());

function renewOnReconnect() {
  let wasConnected = getNetworkState().connected;
  return subscribeToNetwork(({ connected }) => {
    if (connected) {
      renewReplies({ isBackOnline: true });
      retryPictures();
    } else if (wasConnected) showNetworkErrorMessage();
    // Set last, because the branch above needs the earlier state: a second offline report in a row
    // shows no second message, nor does a start without a connection.
    wasConnected = connected;
  });
}
