/*
 * Holds the state and actions of the login screen. A one-time code leads on to the verification
 * screen, while Google and LinkedIn each yield an access token that goes through the same social
 * login and the limit on devices. Every one of these three runs clears the old error first and
 * puts a new one in `errorMessage`.
 */
import { useState } from 'react';
import { useForm } from '#/core/forms/useForm';
import { parseErrorMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { whileInView } from '#/core/requests/whileWanted';
import { getPhoneStartError } from '#/core/validation/validators';
import { useEarlySms } from '#/one-time-code/useSms';
import { signInWithGoogle } from '#/platform/googleSignIn';
import { t } from '#/texts/t';
import { authApi } from '../api/authApi';
import { getAuthDeviceNameParam } from '../api/getAuthDeviceNameParam';
import { useCaptcha } from '../captcha/useCaptcha';
import { useLimitedSignIn } from '../devices/useLimitedSignIn';
import { loginValidationSchema } from '../validation/loginValidationSchema';
import { sendCode } from './sendCode';

const screen = 'Login Screen';

export function useLogin(subscriptionPlanId?: number) {
  const navigation = useAppNavigation();
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const { signInWith, devicesSheet } = useLimitedSignIn(subscriptionPlanId);
  const [errorMessage, setErrorMessage] = useState('');
  const form = useForm({ phone: '' }, loginValidationSchema, () => setErrorMessage(''));
  const [isLinkedinOpen, setIsLinkedinOpen] = useState(false);
  useEarlySms(form.values.phone);

  const onError = (error: unknown) => setErrorMessage(parseErrorMessage(error));

  const otp = useAction(
    async () => {
      setErrorMessage('');
      // The captcha token is awaited before `sendCode` is entered, so if getting it fails, no code
      // is asked for.
      const { mobile, remain_time } = await sendCode(form.values.phone, await getCaptchaToken());
      // Passes on the number from the reply, which may differ from the typed one.
      navigation.navigate('OtpVerification', { mobile, remain_time, subscriptionPlanId });
    },
    { report: { screen, Msg: 'Login Failed', data: form.values }, onError },
  );

  const signInWithAccount = (provider: 'google' | 'linkedin', access_token: string) =>
    signInWith(
      provider,
      authApi.socialLogin(provider, { access_token, device_name: getAuthDeviceNameParam() }),
    );
  const google = useAction(
    async () => {
      setErrorMessage('');
      const accessToken = await whileInView(signInWithGoogle());
      // Without a token the run ends quietly: no sign-in and no message.
      if (accessToken) await signInWithAccount('google', accessToken);
    },
    { report: { screen, Msg: 'Google Failed' }, onError },
  );
  // Starts with the token in hand, so it is not running while LinkedIn's page is still open.
  const linkedin = useAction(
    async (accessToken: string) => {
      setErrorMessage('');
      await signInWithAccount('linkedin', accessToken);
    },
    { report: { screen, Msg: 'Linkedin Failed' }, onError },
  );
  const isBusy = otp.isRunning || google.isRunning || linkedin.isRunning;

  // The complaint about how the number starts takes the place of the form's own message for the
  // field.
  const phoneField = form.field('phone');
  return {
    captchaRef,
    errorMessage,
    isBusy,
    phoneField: {
      ...phoneField,
      errorMessage: getPhoneStartError(form.values.phone)
        ? t('login.validation.phoneStartError')
        : phoneField.errorMessage,
    },
    otp: {
      isValid: form.isValid,
      isRunning: otp.isRunning,
      request() {
        // Repeats the button's conditions and adds `isBusy`, since the keyboard's submit key comes
        // here too.
        if (form.isValid && !isBusy) otp.run();
      },
    },
    google,
    linkedin: { isRunning: linkedin.isRunning, open: () => setIsLinkedinOpen(true) },
    linkedinModal: {
      visible: isLinkedinOpen,
      onClose: () => setIsLinkedinOpen(false),
      onSuccess(accessToken: string) {
        // Whoever shows the modal has to hide it; doing so first leaves the login screen in view
        // for progress, an error or the devices sheet.
        setIsLinkedinOpen(false);
        linkedin.run(accessToken);
      },
    },
    devicesSheet,
    openPasswordSignIn() {
      // The form and the error are cleared on leaving, so that coming back finds a fresh screen.
      form.reset();
      setErrorMessage('');
      navigation.navigate('LoginWithUserPass', { subscriptionPlanId });
    },
  };
}
