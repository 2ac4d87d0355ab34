/*
 * Draws the brand while the app starts, or an error page with a way to the downloads when there is
 * no connection. `useSplashScreen` decides when to leave; this component only follows
 * `isConnected`, and may switch between the two pages as the connection comes and goes.
 */
import { useLayoutEffect } from 'react';
import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { recheckNetwork } from '#/platform/network';
import { ErrorPlaceholder } from '#/widgets/ErrorPlaceholder';
import { Logo } from '#/widgets/Logo';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { paintBars } from '../navigation/barColor';
import { useSplashScreen } from './useSplashScreen';

const BRAND_COLOR = '#3064C0';

export function SplashScreen() {
  const { isConnected, openDownloads } = useSplashScreen();
  const styles = useStyledTheme(createSplashScreenStyles);
  // With insets of 48 above and 24 below, the logo's offset is (24 - 48) / 2 = -12, so it moves up
  // by 12; equal insets leave it in place.
  const insets = useSafeAreaInsets();

  // A layout effect, so the bars are painted before the brand is seen. What `paintBars` returns
  // serves as the effect's cleanup, run when the connection goes or the page closes.
  useLayoutEffect(() => {
    if (isConnected) return paintBars(BRAND_COLOR);
  }, [isConnected]);

  if (!isConnected) {
    return (
      <View style={styles.page}>
        <ErrorPlaceholder
          reqFailed
          onRetryPress={recheckNetwork}
          onGoToMyDownloadsPress={openDownloads}
        />
      </View>
    );
  }
  return (
    <View style={[styles.page, styles.brand]}>
      <StatusBar barStyle="light-content" />
      {/* In the middle of the whole window, where the launch screen has drawn it. */}
      <View style={{ top: (insets.bottom - insets.top) / 2 }}>
        <Logo width={200} height={200} color="#FFFFFF" />
      </View>
      <ActivityIndicator size={30} color="#FFFFFF" style={styles.spinner} />
    </View>
  );
}

const createSplashScreenStyles = (theme: AppTheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.color.background,
    },
    brand: { backgroundColor: BRAND_COLOR },
    spinner: { position: 'absolute', alignSelf: 'center', bottom: theme.spacing.sizeSpacing4 },
  });
