import { useFocusEffect } from '@react-navigation/native';
import { type ComponentType, useCallback } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { useOwnerId } from '#/core/auth/useOwnerId';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSignInGuard } from './useSignInGuard';

/**
 * A page of what is one's own, empty until somebody has signed in. Whoever signs in again finds it as
 * they left it; for anybody else it closes, with all that was typed there.
 */
export const forSignedIn = <Props extends object>(Screen: ComponentType<Props>) =>
  function PersonalScreen(props: Props) {
    useSignInGuard();
    const { userId } = useAuth();
    const navigation = useAppNavigation();
    const ownerId = useOwnerId();
    const isOthers = userId !== null && ownerId !== null && userId !== ownerId;

    const leave = useLatestCallback((isOthers: boolean) => {
      if (isOthers) navigation.goBack();
    });
    useFocusEffect(useCallback(() => leave(isOthers), [leave, isOthers]));

    return ownerId === null || isOthers ? null : <Screen {...props} />;
  };
