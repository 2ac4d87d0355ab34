import { useFocusEffect, useRoute } from '@react-navigation/native';
import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { useOwnerId } from '#/core/auth/useOwnerId';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSignInGuard } from './useSignInGuard';

/** Whose each page was first: Android may make it anew while nobody is signed in. */
const owners = new Map<string, number>();

/**
 * A page of what is one's own, empty until somebody has signed in. Whoever signs in again finds it as
 * they left it; for anybody else it closes, with all that was typed there.
 */
export const forSignedIn = <Props extends object>(Screen: ComponentType<Props>) =>
  function PersonalScreen(props: Props) {
    useSignInGuard();
    const { userId } = useAuth();
    const navigation = useAppNavigation();
    const { key } = useRoute();
    const viewerId = useOwnerId();
    const [ownerId = viewerId] = useState(() => owners.get(key));
    const isOthers = userId !== null && userId !== ownerId;
    useEffect(() => {
      if (ownerId !== null) owners.set(key, ownerId);
    }, [key, ownerId]);

    const leave = useLatestCallback((isOthers: boolean) => {
      if (isOthers) navigation.goBack();
    });
    useFocusEffect(useCallback(() => leave(isOthers), [leave, isOthers]));

    return viewerId === null || isOthers ? null : <Screen {...props} />;
  };
