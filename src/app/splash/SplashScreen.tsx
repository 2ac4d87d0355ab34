import { ActivityIndicator, StatusBar, StyleSheet, View } from 'react-native';
import { ErrorPlaceholder } from '#/widgets/ErrorPlaceholder';
import { Logo } from '#/widgets/Logo';
import type { AppTheme } from '#/widgets/theme/appTheme';
import { useStyledTheme } from '#/widgets/theme/useTheme';
import { useSplashScreen } from './useSplashScreen';

const BRAND_COLOR = '#3064C0';

export function SplashScreen() {
  const { isConnected, openDownloads } = useSplashScreen();
  const styles = useStyledTheme(createSplashScreenStyles);

  if (!isConnected) {
    return (
      <View style={styles.offlinePage}>
        <ErrorPlaceholder reqFailed onGoToMyDownloadsPress={openDownloads} />
      </View>
    );
  }
  return (
    <View style={styles.brandPage}>
      <StatusBar barStyle="light-content" backgroundColor={BRAND_COLOR} />
      <Logo width={200} height={200} color="#FFFFFF" />
      <ActivityIndicator size={30} color="#FFFFFF" style={styles.spinner} />
    </View>
  );
}

const createSplashScreenStyles = (theme: AppTheme) =>
  StyleSheet.create({
    brandPage: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: BRAND_COLOR,
    },
    offlinePage: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: theme.color.background,
    },
    spinner: { position: 'absolute', alignSelf: 'center', bottom: theme.spacing.sizeSpacing4 },
  });
