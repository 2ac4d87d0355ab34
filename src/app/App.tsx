/*
 * Sets up the app around its navigator: it keeps the launch screen, starts the one-time work, and
 * draws the navigator with its providers once that work has ended. The promise of that work is
 * held outside the component, so an `App` that is mounted again waits for the same one. Themes and
 * the error boundary stand from the first drawing; navigation, requests, sign-in and downloads
 * come only when the app is ready and its page is the newest.
 */
import { SnackbarHost } from 'design-system';
import { ContentBoundary } from 'design-system/foundation';
import { useEffect, useState } from 'react';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { MenuProvider } from 'react-native-popup-menu';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { enableFreeze } from 'react-native-screens';
import { AppConfigProvider } from '#/core/appConfig/AppConfigProvider';
import { AuthProvider } from '#/core/auth/AuthProvider';
import { RequestCacheProvider } from '#/core/requests/RequestCacheProvider';
import { preloadHome } from '#/home/preloadHome';
import { OfflineProvider } from '#/offline/OfflineProvider';
import { keepLaunchScreen } from '#/platform/launchScreen';
import { loadFonts } from '#/platform/loadFonts';
import { getNetworkState } from '#/platform/network';
import { ignoreForegroundMessages, requestUserPermission } from '#/platform/notifications';
import { darkenNavigationBar, fillScreen } from '#/platform/screen';
import { ErrorBoundary } from '#/widgets/ErrorBoundary';
import { DesignSystemThemeProvider } from '#/widgets/older-kit/theme/DesignSystemThemeProvider';
import { fonts } from '#/widgets/older-kit/theme/fonts';
import { ThemeProvider } from '#/widgets/older-kit/theme/ThemeProvider';
import { AppNavigator } from './navigation/AppNavigator';
import { NavigationProvider } from './navigation/NavigationProvider';
import { initApp } from './start/initApp';
import { useApp } from './start/useApp';
import { useIsNewestPage } from './start/useIsNewestPage';

// Screens that are out of sight stop being drawn anew until they return. This and the next call
// run on loading, before anything is drawn.
enableFreeze(true);
keepLaunchScreen();

let started: Promise<unknown> | undefined;

/** What happens once in a run, however often its page is made anew. */
function start() {
  // `allSettled` never rejects: a font that doesn't load or a failed `initApp` must not keep the
  // app from showing.
  started = Promise.allSettled([initApp(), loadFonts(fonts)]);
  // Not waited for, so an unanswered question about notifications doesn't hold up the start.
  requestUserPermission();
  return started;
}

export function App() {
  const [isReady, setIsReady] = useState(false);
  const isNewest = useIsNewestPage();
  useApp();

  useEffect(() => {
    fillScreen(false);
    darkenNavigationBar();
    // On a second mount `started` is already there, so the work isn't repeated; the preloading and
    // `setIsReady` still run, as the new component begins with false.
    (started ?? start()).then(() => {
      // The replies travel while the app is drawn.
      if (getNetworkState().connected) preloadHome();
      setIsReady(true);
    });
    // Unlike the work above, this belongs to the mounted component: what it returns is React's
    // cleanup when the component goes.
    return ignoreForegroundMessages();
  }, []);

  // The order counts. The error boundary lies within the themes and around navigation, cache,
  // sign-in and downloads, so it catches what any of these throws while drawing, but nothing from
  // the themes or the settings outside it. The snackbars sit beside the navigator, so they don't
  // depend on a single screen.
  return (
    <SafeAreaProvider>
      <GestureHandlerRootView style={{ flex: 1 }}>
        <AppConfigProvider>
          <ThemeProvider>
            <DesignSystemThemeProvider>
              <ContentBoundary value={ErrorBoundary}>
                <ErrorBoundary>
                  <MenuProvider>
                    {isReady && isNewest && (
                      <NavigationProvider>
                        <RequestCacheProvider>
                          <AuthProvider>
                            <OfflineProvider>
                              <AppNavigator />
                              <SnackbarHost />
                            </OfflineProvider>
                          </AuthProvider>
                        </RequestCacheProvider>
                      </NavigationProvider>
                    )}
                  </MenuProvider>
                </ErrorBoundary>
              </ContentBoundary>
            </DesignSystemThemeProvider>
          </ThemeProvider>
        </AppConfigProvider>
      </GestureHandlerRootView>
    </SafeAreaProvider>
  );
}
