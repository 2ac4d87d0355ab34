/*
 * Starts password recovery for a phone number or an e-mail address. `send` runs the request for
 * valid input, and the reply decides the way on: an address leads to the page about the mailed
 * link, a number to the code screen. Failures stay on the page as a notice, where an unknown
 * account counts as information and not as an error.
 */
import { useState } from 'react';
import { type FormRules, useForm } from '#/core/forms/useForm';
import { accepted } from '#/core/http/accepted';
import { HttpError } from '#/core/http/HttpError';
import { parseErrorMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { getPhoneOrEmailValidationError } from '#/core/validation/phoneOrEmailErrors';
import { isPhone, normalizeIdentifier } from '#/core/validation/validators';
import { useEarlySms } from '#/one-time-code/useSms';
import { t } from '#/texts/t';
import { authApi } from '../api/authApi';
import { noteAttempt } from '../api/noteAttempt';
import { useCaptcha } from '../captcha/useCaptcha';

const ForgetpassValidationSchema: FormRules<{ phoneOrEmail: string }> = {
  phoneOrEmail: getPhoneOrEmailValidationError,
};

/** What the last attempt came to. */
interface Notice {
  errorMessage?: string;
  /** That no account was found. */
  infoMessage?: string;
}

export function useForgotPass() {
  const navigation = useAppNavigation();
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const [notice, setNotice] = useState<Notice>({});
  // Keeps `infoMessage`, so a not-found notice outlasts the start of a new attempt, until that
  // succeeds or fails in another way.
  const clearError = () => setNotice(({ infoMessage }) => ({ infoMessage }));
  const form = useForm({ phoneOrEmail: '' }, ForgetpassValidationSchema, clearError);
  const { phoneOrEmail } = form.values;
  const isMobile = isPhone(phoneOrEmail);
  useEarlySms(phoneOrEmail);

  const { run, isRunning: isSending } = useAction(
    async () => {
      clearError();
      const username = normalizeIdentifier(phoneOrEmail);
      noteAttempt(username);
      // A phone gets a code to type and an address gets a link with a token. The request is built
      // only after the captcha token has arrived.
      const request = authApi.forgotPassword({
        username,
        verify_type: isMobile ? 'code' : 'token',
        recaptcha_token: await getCaptchaToken(),
      });
      // A reply without data leaves all three undefined, and then no screen opens.
      const { email, mobile, remain_time } = accepted(await request.fetch()).data ?? {};
      setNotice({});
      // The address wins if both come back. A nonzero `remain_time` also makes the code screen
      // treat the code as a sign-in, even for a user who is signed in.
      if (email) navigation.navigate('RecoveryPassword', { email });
      else if (mobile) navigation.navigate('OtpVerification', { mobile, remain_time });
    },
    {
      report: { screen: 'Forget Pass Screen', Msg: 'Forget Pass Failed', data: form.values },
      onError(error) {
        // Read from the code in the error's body, so other failures go to the general message.
        const isUnknown = error instanceof HttpError && error.error.code === 404;
        setNotice(
          isUnknown
            ? { infoMessage: t(isMobile ? 'login.phoneNotFound' : 'login.emailNotfound') }
            : { errorMessage: parseErrorMessage(error) },
        );
      },
    },
  );

  // The keyboard's submit key calls this as well, past the disabled button, so validity is tested
  // again.
  const send = () => {
    if (form.isValid) run();
  };

  return { form, notice, captchaRef, send, isSending };
}
