import { type PropsWithChildren, useEffect, useRef, useState } from 'react';
import { useSWRConfig } from 'swr';
import { subscriptionApi } from '#/core/api/subscriptionApi';
import { http } from '#/core/http/http';
import { hideMessages } from '#/core/messages';
import type { AuthResult } from '#/core/records/AuthResult';
import type { SubscriptionStatus } from '#/core/records/SubscriptionStatus';
import { forgetInquiries, noteSignIn } from '#/core/requests/inquiries';
import { renewReplies } from '#/core/requests/renewals';
import { storage } from '#/core/storage';
import { AuthContext, initialState } from './useAuth';

/** Holds who is signed in, from the stored token on, and what they subscribed to. */
export function AuthProvider({ children }: PropsWithChildren) {
  const { unload: emptyRequestCache } = useSWRConfig();
  const [signIn, setSignIn] = useState({ userId: initialState.userId });
  const [subscriptionStatus, setSubscriptionStatus] = useState<SubscriptionStatus | null>(null);
  const [isSubscriptionStatusLoading, setIsLoading] = useState(false);

  const newestInquiry = useRef<symbol>(undefined);

  const { userId } = signIn;

  const changeUser = (result?: AuthResult) => {
    // The screens ask anew once the state is set. What a guest saw may stay meanwhile.
    if (storage.getToken()) {
      emptyRequestCache({ revalidate: false });
      forgetInquiries();
      hideMessages();
    } else {
      noteSignIn();
    }
    storage.setToken(result);
    setSubscriptionStatus(null);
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
    setIsLoading(true);
    const reply = await subscriptionApi
      .status()
      .fetchInBackground()
      .catch(() => null);
    // A late answer about the former user says nothing about this one.
    if (token !== storage.getToken()?.[0]) return null;

    const status = (reply?.status && reply.data) || null;
    // One that was asked before a purchase must not take back what the one after it says.
    if (newestInquiry.current === inquiry) {
      setSubscriptionStatus(status);
      setIsLoading(false);
    }
    return status;
  };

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
