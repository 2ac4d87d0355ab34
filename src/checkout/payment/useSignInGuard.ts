import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';

/** Sends whoever isn't signed in to the sign-in pages, and away when they come back as they were. */
export function useSignInGuard() {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const wasAsked = useRef(false);

  const check = useLatestCallback(() => {
    if (!isLoggedIn && wasAsked.current) return navigation.goBack();
    wasAsked.current = !isLoggedIn;
    if (!isLoggedIn) navigation.navigate('AuthStack');
  });
  useFocusEffect(useCallback(() => check(), [check, isLoggedIn]));
}
