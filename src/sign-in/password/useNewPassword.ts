/*
 * Sets a new password with the email and token that the route carries, then signs the user in with
 * the answer. Failures part two ways: one that speaks of expiry puts the page in its expired
 * state, and the rest become a message. The page can also open as expired when the route says so.
 */
import { useState } from 'react';
import { useForm } from '#/core/forms/useForm';
import { HttpError } from '#/core/http/HttpError';
import { parseErrorMessage } from '#/core/messages';
import { navigationRef } from '#/core/navigation/navigationRef';
import { notePage } from '#/core/navigation/notePage';
import type { SignInParams } from '#/core/navigation/routeParams';
import { useAction } from '#/core/requests/useAction';
import { authApi } from '../api/authApi';
import { authResultOf, outcomeOf } from '../api/signInOutcome';
import { useFinishSignIn } from '../useFinishSignIn';
import { newPasswordRules } from './newPasswordRules';

export function useNewPassword(params: SignInParams['NewPassword'] = {}) {
  const finishSignIn = useFinishSignIn();
  const [isExpired, setIsExpired] = useState(params.isExpired === true);
  const [errorMessage, setErrorMessage] = useState('');
  // The form gets no rules of its own. Those in newPasswordRules are tested against the values at
  // each render and returned with their isKept.
  const form = useForm({ password: '', repeatPass: '' }, {});
  const { password, repeatPass } = form.values;

  const { run: changePassword, isRunning: isChanging } = useAction(
    async () => {
      setErrorMessage('');
      // Taken before the request, so that it can be asked afterwards whether the user stayed.
      const isInView = notePage();
      const outcome = await outcomeOf(
        params.email ?? '',
        authApi.resetPass({
          username: params.email ?? '',
          code: params.token ?? '',
          password,
          password_confirmation: repeatPass,
          verify_type: 'token',
        }),
      );
      // Asked before finishSignIn, which navigates by itself and could change the answer.
      const isLeft = !isInView();
      await finishSignIn(authResultOf(outcome));
      // Whoever left meanwhile is signed in all the same, but isn't pulled away to Home.
      if (isLeft) return;
      // The link may have started the app: going back must not end on this page.
      navigationRef.resetRoot({ routes: [{ name: 'MainStack', params: { screen: 'Home' } }] });
    },
    {
      report: { screen: 'New Pass Screen', Msg: 'Reset Pass Failed' },
      // Nothing sets isExpired back to false, so an expired page stays so until it is mounted
      // anew.
      onError(error) {
        if (isAboutExpiry(error)) setIsExpired(true);
        else setErrorMessage(parseErrorMessage(error));
      },
    },
  );

  return {
    field: form.field,
    rules: newPasswordRules.map(({ textKey, isKept }) => ({
      textKey,
      isKept: isKept(form.values),
    })),
    isExpired,
    errorMessage,
    changePassword,
    isChanging,
  };
}

/**
 * Either sign is enough: the code 410 in an HttpError, or the Persian or English word for expired
 * in the message of any Error, in upper or lower case.
 */
const isAboutExpiry = (error: unknown) =>
  (error instanceof HttpError && error.error.code === 410) ||
  (error instanceof Error && /منقضی|expired/i.test(error.message));
