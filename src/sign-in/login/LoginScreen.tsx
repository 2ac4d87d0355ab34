/*
 * Lays out the first sign-in screen: a phone number for a one-time code, two outside accounts, and
 * a way to the password screen. State and actions come from `useLogin`, and this code hands them
 * to the widgets. The LinkedIn modal and the devices sheet are part of the page and get their
 * props from the same hook.
 */
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { t } from '#/texts/t';
import { MobileField } from '#/widgets/MobileField';
import { WideButton } from '#/widgets/WideButton';
import { ActiveDevicesLimitSheet } from '../devices/ActiveDevicesLimitSheet';
import { AuthLayout } from '../layout/AuthLayout';
import { LinkedinLoginModal } from '../linkedin/LinkedinLoginModal';
import { AccountButton } from './AccountButton';
import { GooglePicture } from './GooglePicture';
import { LinkedinPicture } from './LinkedinPicture';
import { OrDivider } from './OrDivider';
import { TermsSentence } from './TermsSentence';
import { useLogin } from './useLogin';

export function LoginScreen({ route }: ScreenProps<'Login'>) {
  // The keyboard's submit key and the button share `otp.request`, which checks the form itself,
  // because the key is not held back by the button's `disabled`. Both account buttons are disabled
  // by `isBusy`, so that one running sign-in keeps the others from starting.
  const { otp, google, linkedin, isBusy, ...login } = useLogin(route.params?.subscriptionPlanId);

  return (
    <AuthLayout
      showLogo
      title={t('login.loginOrRegister')}
      subtitle={t('login.loginOrRegisterSubtitle')}
      errorMessage={login.errorMessage}
      captchaRef={login.captchaRef}
    >
      <MobileField
        {...login.phoneField}
        placeholder={t('login.mobileNumber')}
        onSubmitEditing={otp.request}
      />
      <WideButton
        title={t('login.confirmAndGetCode')}
        size="xlg"
        disabled={!otp.isValid}
        inProgress={otp.isRunning}
        onPress={otp.request}
      />
      <TermsSentence />
      <OrDivider />
      <View style={styles.accounts}>
        <AccountButton
          title={t('login.googleAccount')}
          picture={GooglePicture}
          isRunning={google.isRunning}
          disabled={isBusy}
          onPress={google.run}
        />
        <AccountButton
          title={t('login.linkedinAccount')}
          picture={LinkedinPicture}
          isRunning={linkedin.isRunning}
          disabled={isBusy}
          onPress={linkedin.open}
        />
      </View>
      <WideButton
        title={t('login.loginWithPassword')}
        size="xlg"
        variant="neutral"
        appearance="ghost"
        iconRight="Lock1"
        onPress={login.openPasswordSignIn}
      />
      <LinkedinLoginModal {...login.linkedinModal} />
      <ActiveDevicesLimitSheet {...login.devicesSheet} />
    </AuthLayout>
  );
}

/**
 * Two account buttons with a basis of 144 and the gap need 144 + 12 + 144 = 300 to share a row.
 * With less they wrap, and each grows to the full width.
 */
const styles = StyleSheet.create({
  // On a narrow screen the second one goes under the first.
  accounts: { flexDirection: 'row-reverse', flexWrap: 'wrap', gap: 12 },
});
