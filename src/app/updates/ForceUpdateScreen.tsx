/*
 * Fills the page with the update and leaves only three presses: the store, the download and
 * closing the app. useAppUpdate resets the navigation to this route when a notice begins to force,
 * and to Splash when it no longer does, so the screen itself never navigates. Its text is a fixed
 * one; the notice serves for the download link alone.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { exitApp } from '#/platform/exitApp';
import { t } from '#/texts/t';
import { Logo } from '#/widgets/Logo';
import { AppButton } from '#/widgets/older-kit/AppButton';
import { AppText } from '#/widgets/older-kit/AppText';
import type { AppTheme } from '#/widgets/older-kit/theme/appTheme';
import { useStyledTheme } from '#/widgets/older-kit/theme/useTheme';
import { WideButton } from '#/widgets/older-kit/WideButton';
import { useUpdateLinks } from './useUpdateLinks';

/** All that an app shows which the platform no longer serves. */
export function ForceUpdateScreen({ route }: ScreenProps<'ForceUpdate'>) {
  const styles = useStyledTheme(createForceUpdateScreenStyles);
  // The notice arrives as a route parameter, so whoever opens this route must pass it along.
  const { openStore, openDownload } = useUpdateLinks(route.params.appUpdate);

  // Unlike in AppUpdateSheet, opening a link closes nothing: whoever returns without having
  // updated finds this screen again.
  return (
    <View style={styles.page}>
      <Logo width={160} height={160} />
      <AppText variant="Body01" color="body" textAlign="center">
        {t('common.forceUpdateDesc')}
      </AppText>
      <WideButton title={t('common.update')} style={styles.update} onPress={openStore} />
      <WideButton
        title={t('common.downloadFromWebSite')}
        variant="text"
        style={styles.download}
        onPress={openDownload}
      />
      <AppButton
        title={t('common.closeApp')}
        variant="text"
        color="secondary"
        width="full"
        style={styles.exit}
        onPress={exitApp}
      />
    </View>
  );
}

const createForceUpdateScreenStyles = (theme: AppTheme) =>
  StyleSheet.create({
    page: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      padding: theme.spacing.sizeSpacing5,
      backgroundColor: theme.color.background,
    },
    update: { marginTop: theme.spacing.sizeSpacing5 },
    download: { marginTop: theme.spacing.sizeSpacing4 },
    exit: { marginTop: theme.spacing.sizeSpacing10 },
  });
