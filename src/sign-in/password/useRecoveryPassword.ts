/*
 * Asks again for a password reset for the email that the route carries, and shows the server's
 * message in a snack. A failure becomes errorMessage for the page instead.
 */
import { showSnack } from 'design-system';
import { useState } from 'react';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage } from '#/core/messages';
import type { SignInParams } from '#/core/navigation/routeParams';
import { useAction } from '#/core/requests/useAction';
import { authApi } from '../api/authApi';
import { useCaptcha } from '../captcha/useCaptcha';

export function useRecoveryPassword(params: SignInParams['RecoveryPassword']) {
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const [errorMessage, setErrorMessage] = useState('');

  const { run: sendAgain, isRunning: isSending } = useAction(
    async () => {
      setErrorMessage('');
      // The token is awaited before forgotPassword is called, so each try carries one asked for
      // anew, and a captcha that fails sends nothing.
      const request = authApi.forgotPassword({
        username: params?.email ?? '',
        verify_type: 'token',
        recaptcha_token: await getCaptchaToken(),
      });
      const { message } = accepted(await request.fetch());
      // An answer without a message ends quietly.
      if (message) showSnack(message);
    },
    {
      report: { screen: 'Recovery Pass Screen', Msg: 'Forget Pass Failed', data: params },
      onError: (error) => setErrorMessage(parseErrorMessage(error)),
    },
  );

  return { errorMessage, captchaRef, sendAgain, isSending };
}
