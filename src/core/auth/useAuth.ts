import { createContext, use } from 'react';
import type { AuthResult } from '#/core/records/AuthResult';
import type { SubscriptionStatus } from '#/core/records/SubscriptionStatus';

export interface AuthContextValue {
  isLoggedIn: boolean;
  userId: number | null;
  /** As last fetched; null also when the fetch failed. */
  subscriptionStatus: SubscriptionStatus | null;
  isSubscriptionActive: boolean;
  isSubscriptionStatusLoading: boolean;
  /** Signs in on this device. Without a token nothing happens: the caller tells the user. */
  login(result: AuthResult): Promise<void>;
  /** Signs out on this device; the server is not told. */
  logout(): Promise<void>;
  fetchSubscriptionStatus(): Promise<SubscriptionStatus | null>;
}

const notImplemented = () => Promise.reject(new Error('Not Implemented'));

export const initialState: AuthContextValue = {
  isLoggedIn: false,
  userId: null,
  subscriptionStatus: null,
  isSubscriptionActive: false,
  isSubscriptionStatusLoading: false,
  login: notImplemented,
  logout: notImplemented,
  fetchSubscriptionStatus: notImplemented,
};

export const AuthContext = createContext(initialState);

/** Whether someone is signed in, who, and whether they have a subscription. */
export const useAuth = () => use(AuthContext);
