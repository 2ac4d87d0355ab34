import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';
import { ProfileLoggedInScreen } from './ProfileLoggedInScreen';

/** The tab of what is one's own; whoever isn't signed in is asked to. */
export function ProfileScreen() {
  const { isLoggedIn } = useAuth();
  const navigation = useAppNavigation();

  const askToSignIn = useLatestCallback(() => {
    if (!isLoggedIn) navigation.navigate('AuthStack', { screen: 'Login' });
  });
  useFocusEffect(useCallback(askToSignIn, [isLoggedIn]));

  return isLoggedIn && <ProfileLoggedInScreen />;
}
