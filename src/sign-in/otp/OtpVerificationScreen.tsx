/*
 * Draws the page on which a one-time code is typed, and leaves the work to `useOtpVerification`.
 * That hook gets the route params and returns the code, the resend moment, the busy state and the
 * sheet of devices, which are spread over the children here. The code field and the main button
 * share one `submit`, so both go through the same check in the hook.
 */
import { AppButton, AppText, toPersianDigits } from 'design-system';
import { StyleSheet, View } from 'react-native';
import type { ScreenProps } from '#/core/navigation/ScreenProps';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { isPhone } from '#/core/validation/validators';
import { CodeInput } from '#/one-time-code/CodeInput';
import { t } from '#/texts/t';
import { WideButton } from '#/widgets/WideButton';
import { ActiveDevicesLimitSheet } from '../devices/ActiveDevicesLimitSheet';
import { AuthLayout } from '../layout/AuthLayout';
import { ResendRow } from './ResendRow';
import { useOtpVerification } from './useOtpVerification';

export function OtpVerificationScreen({ route }: ScreenProps<'OtpVerification'>) {
  const navigation = useAppNavigation();
  const otp = useOtpVerification(route.params);
  const { username = '', mobile = '' } = route.params;
  // Outside the devices mode the code goes to a mobile number, so `username` is looked at for that
  // mode alone. An e-mail address there also keeps its own digits, while a number is shown in
  // Persian ones.
  const isByEmail = otp.isForDevices && !isPhone(username);

  // The two keys remount their children on purpose. A new `fieldKey` gives an empty, focused field
  // after a resend, and a new `resendAt` starts the countdown afresh.
  return (
    <AuthLayout
      showLogo
      title={t('login.enterVerificationCode')}
      infoMessage={
        otp.isForDevices ? t(isByEmail ? 'login.otpEmail' : 'login.otpMobile') : undefined
      }
      captchaRef={otp.captchaRef}
    >
      <View style={styles.destination}>
        <AppText forcePersianNumbers={!isByEmail} style={styles.destinationText}>
          {isByEmail
            ? t('login.otpSentToEmailFull', { email: username })
            : t('login.otpSentToMobileFull', {
                mobile: toPersianDigits(otp.isForDevices ? username : mobile),
              })}
        </AppText>
        <AppButton
          title={t('login.editMobile')}
          variant="neutral"
          appearance="text"
          iconRight="Edit"
          onPress={navigation.goBack}
        />
      </View>
      <CodeInput key={otp.fieldKey} {...otp.codeInput} autoFocus onEndEditing={otp.submit} />
      <ResendRow key={otp.resendAt} resendAt={otp.resendAt} onResend={otp.resend} />
      <WideButton
        title={t('login.loginToSorvenda')}
        size="xlg"
        disabled={!otp.canSubmit}
        inProgress={otp.isBusy}
        onPress={otp.submit}
      />
      <ActiveDevicesLimitSheet {...otp.devicesSheet} />
    </AuthLayout>
  );
}

const styles = StyleSheet.create({
  destination: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  destinationText: { flex: 1 },
});
