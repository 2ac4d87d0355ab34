/*
 * Signs a user in with a phone number or email and a password. Submitting normalizes the
 * identifier, waits for a captcha token and sends both with the password and the device name. The
 * outcome then parts two ways: a device limit leads to the OTP page, and any other outcome goes
 * through authResultOf to finishSignIn. A failure on the way ends up in errorMessage as text for
 * the page.
 */
import { useState } from 'react';
import { type FormRules, useForm } from '#/core/forms/useForm';
import { parseErrorMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { getPhoneOrEmailValidationError } from '#/core/validation/phoneOrEmailErrors';
import { normalizeIdentifier } from '#/core/validation/validators';
import { authApi } from '../api/authApi';
import { getAuthDeviceNameParam } from '../api/getAuthDeviceNameParam';
import { authResultOf, isDeviceLimit, outcomeOf } from '../api/signInOutcome';
import { useCaptcha } from '../captcha/useCaptcha';
import { useFinishSignIn } from '../useFinishSignIn';

const loginUserPassValidationSchema: FormRules<{ phoneOrEmail: string; password: string }> = {
  phoneOrEmail: getPhoneOrEmailValidationError,
  // The empty check comes first, so a blank field asks for a password instead of complaining of
  // its length. Seven characters fail, eight pass.
  password(password) {
    if (!password) return 'common.required';
    return password.length < 8 ? 'login.validation.passwordMinLength' : undefined;
  },
};

export function useLoginWithUserPass(subscriptionPlanId?: number) {
  const navigation = useAppNavigation();
  const finishSignIn = useFinishSignIn(subscriptionPlanId);
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const [errorMessage, setErrorMessage] = useState('');
  const clearError = () => setErrorMessage('');
  const form = useForm(
    { phoneOrEmail: '', password: '' },
    loginUserPassValidationSchema,
    clearError,
  );
  const { phoneOrEmail, password } = form.values;

  const { run, isRunning: isSubmitting } = useAction(
    async () => {
      clearError();
      const username = normalizeIdentifier(phoneOrEmail);
      // The token is awaited while the arguments are being built, so a captcha that fails ends the
      // action before basicLogin is called.
      const outcome = await outcomeOf(
        username,
        authApi.basicLogin({
          username,
          password,
          device_name: getAuthDeviceNameParam(),
          recaptcha_token: await getCaptchaToken(),
        }),
      );
      // The early return keeps finishSignIn from running, since the user still has to pass the OTP
      // page. The page is replaced, so going back from there doesn't return to this form.
      if (isDeviceLimit(outcome)) {
        const params = { limitDeviceMode: true, username, subscriptionPlanId };
        return navigation.replace('OtpVerification', params);
      }
      await finishSignIn(authResultOf(outcome));
    },
    {
      report: {
        screen: 'Login With User/Pass Screen',
        Msg: 'Login Failed',
        data: { phoneOrEmail },
      },
      onError: (error) => setErrorMessage(parseErrorMessage(error)),
    },
  );

  return {
    form,
    errorMessage,
    captchaRef,
    submit() {
      if (form.isValid) run();
    },
    isSubmitting,
    // This page can stay mounted beneath the next one, so its values and error are wiped for when
    // the user comes back.
    openForgotPassword() {
      navigation.navigate('ForgotPass');
      form.reset();
      clearError();
    },
    goBack: navigation.goBack,
  };
}
