import { useBottomSheetModal } from '@gorhom/bottom-sheet';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';

/** Sends whoever isn't signed in to the sign-in pages, and away when they come back as they were. */
export function useSignInGuard() {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();
  const { dismissAll } = useBottomSheetModal();
  const wasAsked = useRef(false);

  const check = useLatestCallback((isAllowed: boolean) => {
    if (isAllowed) {
      wasAsked.current = false;
    } else if (wasAsked.current) {
      navigation.goBack();
    } else {
      wasAsked.current = true;
      // The session may have ended in a sheet, which would cover the sign-in page.
      dismissAll();
      navigation.navigate('AuthStack');
    }
  });
  useFocusEffect(useCallback(() => check(isLoggedIn), [check, isLoggedIn]));
}
