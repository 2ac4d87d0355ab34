import { AppState } from 'react-native';
import type { AuthContextValue } from '#/core/auth/useAuth';
import { storage } from '#/core/storage';

let stopAsking = () => {};

/** Asks for the subscription with each return to the app, until it is there or somebody else is. */
export function awaitSubscription(fetchStatus: AuthContextValue['fetchSubscriptionStatus']) {
  stopAsking();
  const token = storage.getToken()?.[0];
  const returns = AppState.addEventListener('change', async (state) => {
    if (state !== 'active') return;
    const isSamePerson = storage.getToken()?.[0] === token;
    if (!isSamePerson || (await fetchStatus())?.is_active) returns.remove();
  });
  stopAsking = () => returns.remove();
}
