import { useEffect, useState } from 'react';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { useForm } from '#/core/forms/useForm';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import type { SignInParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { authApi } from '../api/authApi';
import { deviceApi } from '../api/deviceApi';
import { getAuthDeviceNameParam } from '../api/getAuthDeviceNameParam';
import { useCaptcha } from '../captcha/useCaptcha';
import { useSms } from '../code/useSms';
import { useLimitedSignIn } from '../devices/useLimitedSignIn';
import { otpValidationSchema } from '../validation/otpValidationSchema';

/**
 * What the code is for: to sign in, to see the devices that the account is signed in on, or to
 * confirm the signed-in user's mobile number.
 */
type Purpose = 'signIn' | 'deviceLimit' | 'profile';

const DEFAULT_WAIT = 120;

/** When another code may be asked for, by the seconds that the platform gave. */
const resendMoment = (seconds: number | undefined) => Date.now() + (seconds || DEFAULT_WAIT) * 1000;

export function useOtpVerification({
  otpCells = 5,
  subscriptionPlanId,
  ...params
}: SignInParams['OtpVerification']) {
  const { mobile = '', remain_time, username = '', limitDeviceMode } = params;
  const navigation = useAppNavigation();
  const { isLoggedIn } = useAuth();
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const { signInWith, showDevices, devicesSheet } = useLimitedSignIn(subscriptionPlanId);

  const [purpose] = useState<Purpose>(() => {
    if (limitDeviceMode) return 'deviceLimit';
    return remain_time || !isLoggedIn ? 'signIn' : 'profile';
  });
  const isForDevices = purpose === 'deviceLimit';
  const [resendAt, setResendAt] = useState(() => resendMoment(remain_time));
  /** What was wrong with the code; the user has to change it before it is sent again. */
  const [refusal, setRefusal] = useState('');
  const form = useForm({ code: '' }, otpValidationSchema(otpCells), () => setRefusal(''));

  const checkCode: Record<Purpose, (code: string) => Promise<void>> = {
    signIn: async (code) =>
      signInWith(
        authApi.validateOtp({
          username: mobile,
          code,
          device_name: getAuthDeviceNameParam(),
          recaptcha_token: await getCaptchaToken(),
        }),
      ),
    async deviceLimit(code) {
      const { data } = accepted(await deviceApi.validateOtp({ username, code }).fetch());
      showDevices(data.temp_id);
    },
    async profile(code) {
      accepted(await userApi.verify({ type: 'mobile', code, mobile }).fetch());
      navigation.goBack();
    },
  };

  const sendCode: Record<Purpose, () => Promise<void>> = {
    async signIn() {
      const { data } = accepted(await authApi.otpLogin(mobile, await getCaptchaToken()).fetch());
      navigation.replace('OtpVerification', {
        mobile: data.mobile,
        remain_time: data.remain_time,
        subscriptionPlanId,
      });
    },
    async deviceLimit() {
      const { data } = accepted(await deviceApi.sendOtp({ username }).fetch());
      setResendAt(resendMoment(data.remain_time));
    },
    async profile() {
      accepted(await userApi.requestVerify({ type: 'mobile', value: mobile }).fetch());
      navigation.replace('OtpVerification', { mobile, subscriptionPlanId });
    },
  };

  const reportOf = (Msg: string) =>
    isForDevices ? undefined : { screen: 'Otp Verification Screen', Msg, params };
  const check = useAction(
    (code: string) => {
      setRefusal('');
      return checkCode[purpose](code);
    },
    {
      report: reportOf('Verify code Failed'),
      onError(error) {
        const text = parseErrorMessage(error);
        isForDevices ? showErrorMessage(text) : setRefusal(text);
      },
    },
  );
  const resend = useAction(() => sendCode[purpose](), { report: reportOf('Resend Failed') });
  const isBusy = check.isRunning || resend.isRunning;

  useEffect(() => {
    if (isForDevices) resend.run();
  }, [isForDevices, resend.run]);

  useSms({
    onReadBody(code) {
      form.setValue('code', code);
      if (!isBusy) check.run(code);
    },
  });

  const canSubmit = form.isValid && !refusal;
  return {
    captchaRef,
    isForDevices,
    cells: otpCells,
    code: form.values.code,
    changeCode: (code: string) => form.setValue('code', code),
    refusal,
    canSubmit,
    isBusy,
    submit() {
      if (canSubmit && !isBusy) check.run(form.values.code);
    },
    resendAt,
    resend() {
      if (!isBusy) resend.run();
    },
    goBack: navigation.goBack,
    devicesSheet,
  };
}
