/*
 * Tells that a recovery link was mailed and lets the user send it again or go back to correct the
 * address. `useForgotPass` opens it with the address once the server has answered with one. With
 * `isExpired` among the params the same route shows the expired-link page instead.
 */
import { AppButton, AppText, type Theme, useStyledTheme } from 'design-system';
import { Pressable, StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { t } from '#/texts/t';
import { BrandSpinner } from '#/widgets/BrandSpinner';
import { AuthLayout } from '../layout/AuthLayout';
import { ExpiredLink } from './ExpiredLink';
import { useRecoveryPassword } from './useRecoveryPassword';

export function RecoveryPasswordScreen({ route: { params } }: ScreenProps<'RecoveryPassword'>) {
  const { errorMessage, captchaRef, sendAgain, isSending } = useRecoveryPassword(params);
  const navigation = useAppNavigation();
  const styles = useStyledTheme(createRecoveryPasswordStyles);

  // Checked after the hooks, so that their order stays the same whichever page is shown.
  if (params?.isExpired) return <ExpiredLink />;
  // While a link is being sent the spinner takes the place of the pressable text, so a second tap
  // cannot start another request. The address keeps Latin digits, because it has to read as it was
  // typed.
  return (
    <AuthLayout
      showLogo
      title={t('login.passwordRecovery')}
      errorMessage={errorMessage}
      captchaRef={captchaRef}
      headerLeftComponent={
        <AppButton
          title={t('login.editEmail')}
          variant="neutral"
          appearance="text"
          iconRight="Edit"
          onPress={navigation.goBack}
        />
      }
    >
      <View style={styles.card}>
        <AppText>
          {t('login.recoveryLinkSentPrefix')}{' '}
          <AppText variant="Title_sm" forcePersianNumbers={false}>
            {params?.email}
          </AppText>{' '}
          {t('login.recoveryLinkSentSuffix')}
        </AppText>
      </View>
      <AppText color="secondary">{t('login.emailAlert')}</AppText>
      <View style={styles.resend}>
        {isSending ? (
          <BrandSpinner />
        ) : (
          <Pressable accessibilityRole="button" hitSlop={10} onPress={sendAgain}>
            <AppText>
              {t('login.notReceiveEmail')} <AppText color="brand">{t('login.sendAgain')}</AppText>
            </AppText>
          </Pressable>
        )}
      </View>
    </AuthLayout>
  );
}

/**
 * The minimum height of `resend` keeps the row from collapsing below 28 when the text and the
 * spinner change places.
 */
const createRecoveryPasswordStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    card: {
      padding: spacing.sds_12,
      borderRadius: radius.rounded8,
      backgroundColor: color.bg.brandLight,
    },
    resend: { minHeight: 28, alignItems: 'center', justifyContent: 'center' },
  });
