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

  const check = useLatestCallback((isAllowed: boolean) => {
    if (isAllowed) {
      wasAsked.current = false;
    } else if (wasAsked.current) {
      navigation.goBack();
    } else {
      wasAsked.current = true;
      navigation.navigate('AuthStack');
    }
  });
  useFocusEffect(useCallback(() => check(isLoggedIn), [check, isLoggedIn]));
}
