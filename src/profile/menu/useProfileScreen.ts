/*
 * Gathers what the profile menu shows and carries out its actions. The logout asks the server
 * first, then removes the downloads, signs out on this device and goes to Home. A failed request
 * stops it before any of that, unless the stored token is already gone, which counts as signed
 * out.
 */
import { use, useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { useAppConfig } from '#/core/appConfig/useAppConfig';
import { useAuth } from '#/core/auth/useAuth';
import { IS_IN_APP_STORE } from '#/core/http/editions';
import { notePage } from '#/core/navigation/notePage';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { storage } from '#/core/storage';
import { OfflineContext } from '#/offline/OfflineContext';
import { useOfflineData } from '#/offline/useOfflineData';
import { authApi } from '#/sign-in/api/authApi';
import { useOpenLink } from '#/widgets/links/useOpenLink';
import { getUserDisplayName } from './getUserDisplayName';
import { getProfileMenu, type ProfileMenuAction } from './profileMenuItems';

export function useProfileScreen() {
  const navigation = useAppNavigation();
  const { logout } = useAuth();
  const { freeMode } = useAppConfig();
  const openLink = useOpenLink();
  const profile = useProfile();
  const { removeAll: removeDownloads } = use(OfflineContext);
  const hasDownloaded = useOfflineData((db) => Object.keys(db.getLessonIds()).length > 0);
  const [logoutSheetVisible, setLogoutSheetVisible] = useState(false);

  const { run: onLogoutAccept, isRunning: logoutLoading } = useAction(
    async () => {
      // Taken before the request, so that it can tell afterwards whether the user is still on this
      // page; whoever has moved on isn't pulled to Home.
      const isInView = notePage();
      // The server has ended the session: this device follows, even when the page was left.
      await authApi
        .logout()
        .fetchInBackground()
        .catch((failure) => {
          // Another call may have been refused first, or this one, and that signs out as well.
          if (storage.getToken()) throw failure;
        });
      // A failure with a token still stored is thrown again above, so the downloads are kept when
      // the logout didn't go through.
      removeDownloads();
      // Both at once: drawn without its user, the tab would ask to sign in.
      logout();
      if (isInView()) navigation.navigate('MainStack', { screen: 'Home' });
    },
    { report: { screen: 'Profile Screen', Msg: 'Logout Failed' }, onError: null },
  );

  // Until the profile has arrived, the empty object gives an empty name instead of an error.
  return {
    userDisplayName: getUserDisplayName(profile.userInfo ?? {}),
    email: profile.userInfo?.email,
    isProfileLoading: profile.isLoading,
    menuItems: getProfileMenu({ freeMode, isInAppStore: IS_IN_APP_STORE }),
    handleMenuPress(action: ProfileMenuAction) {
      // An action has either a page or a screen, and this check also narrows its type: the
      // guarantee row goes to openLink, the wallet row to the navigator.
      if ('page' in action) openLink(action.page);
      else navigation.navigate(action.screen);
    },
    goBack: navigation.goBack,
    hasDownloaded,
    logoutSheetVisible,
    setLogoutSheetVisible,
    logoutLoading,
    onLogoutAccept,
  };
}
