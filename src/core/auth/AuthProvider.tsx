import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { unload as dropPreloaded } from 'swr';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { HttpError } from '#/core/http/HttpError';
import { http } from '#/core/http/http';
import { hideMessages } from '#/core/messages';
import type { AuthResult } from '#/core/records/AuthResult';
import type { SubscriptionStatus } from '#/core/records/SubscriptionStatus';
import { forgetCalls, noteSignIn } from '#/core/requests/cacheKeys';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { registerRequest, renewReplies } from '#/core/requests/renewals';
import { forgetReplies } from '#/core/requests/replies';
import { storage } from '#/core/storage';
import { unsentTexts } from '#/core/unsent/unsentTexts';
import { forgetWebVisits } from '#/platform/systemWebView';
import { AuthContext } from './useAuth';

/** Holds who is signed in, from the stored token on, and what they subscribed to. */
export function AuthProvider({ children }: PropsWithChildren) {
  const [signIn, setSignIn] = useState(() => ({ userId: storage.getToken()?.[1] ?? null }));
  const [subscriptionStatus, setSubscriptionStatus] = useState<SubscriptionStatus | null>(null);
  const [isSubscriptionStatusLoading, setIsLoading] = useState(false);

  const newestInquiry = useRef<symbol>(undefined);
  /** The platform wasn't reached: until it is asked again, a subscriber passes for none. */
  const isStatusOwed = useRef(false);

  const { userId } = signIn;

  const changeUser = (result?: AuthResult) => {
    // The screens ask anew once the state is set. What a guest saw may stay meanwhile.
    if (storage.getToken()) {
      forgetReplies({ revalidate: false });
      dropPreloaded({ revalidate: false });
      forgetCalls();
      hideMessages();
      forgetWebVisits();
    } else {
      noteSignIn();
      if (result) unsentTexts.giveGuestsTo(result.user.id);
    }
    storage.setToken(result);
    setSubscriptionStatus(null);
    isStatusOwed.current = false;
    setSignIn({ userId: result?.user.id ?? null });
  };

  const login = async (result: AuthResult) => {
    if (!result.token) return;
    changeUser(result);
    storage.setLastViewedProductId('');
  };

  const logout = async () => changeUser();

  const fetchSubscriptionStatus = async () => {
    const token = storage.getToken()?.[0];
    const inquiry = Symbol();
    newestInquiry.current = inquiry;
    isStatusOwed.current = false;
    setIsLoading(true);
    const reply = await subscriptionApi
      .status()
      .fetchInBackground()
      .catch((failure: HttpError) => failure);
    // A late answer about the former user says nothing about this one.
    if (token !== storage.getToken()?.[0]) return null;

    const hasFailed = reply instanceof HttpError;
    const status = (!hasFailed && reply.status && reply.data) || null;
    // One that was asked before a purchase must not take back what the one after it says.
    if (newestInquiry.current === inquiry) {
      setSubscriptionStatus(status);
      setIsLoading(false);
      isStatusOwed.current = hasFailed && Boolean(isWorthRetrying(reply));
    }
    return status;
  };
  useEffect(
    () =>
      registerRequest(() => {
        if (isStatusOwed.current) fetchSubscriptionStatus();
      }),
    [],
  );

  useEffect(() => {
    http.onAuthFailed(logout);
    return () => http.onAuthFailed(null);
  }, [logout]);

  useEffect(() => {
    renewReplies();
    if (userId === null) setIsLoading(false);
    else fetchSubscriptionStatus();
  }, [signIn]);

  return (
    <AuthContext
      value={{
        isLoggedIn: userId !== null,
        userId,
        subscriptionStatus,
        isSubscriptionActive: subscriptionStatus?.is_active === true,
        isSubscriptionStatusLoading,
        login,
        logout,
        fetchSubscriptionStatus,
      }}
    >
      {children}
    </AuthContext>
  );
}
