/*
 * Follows one sign-in on LinkedIn from the address to open up to an access token. Visits come in
 * through `handleVisit`, and the first answer that is acted on settles the attempt, by a token, an
 * exchange of the code, a failure or a quiet close.
 */
import { useEffect, useRef, useState } from 'react';
import { showErrorMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { t } from '#/texts/t';
import {
  createAuthorizationAddress,
  createState,
  exchangeCodeForToken,
  type LinkedinAnswer,
  readAnswer,
} from './linkedinFlow';

export interface LinkedinLoginOptions {
  onSuccess: (accessToken: string) => void;
  onClose: () => void;
}

/** The user changed their mind: nothing to complain about. */
const CANCELLATIONS = ['user_cancelled_login', 'access_denied'];

export function useLinkedinLogin({ onSuccess, onClose }: LinkedinLoginOptions) {
  // Made once: the address is rebuilt on each render and must keep the same state for the
  // comparison to hold.
  const [state] = useState(createState);
  const isAnswered = useRef(false);
  const [closing] = useState(() => new AbortController());
  useEffect(() => () => closing.abort(), [closing]);

  const fail = () => {
    // Unmounting aborts the exchange, which then fails; the user has left and gets no message.
    if (closing.signal.aborted) return;
    showErrorMessage(t('errors.socialLoginError'));
    onClose();
  };
  const { run: exchange, isRunning: isExchanging } = useAction(
    async (code: string) => onSuccess(await exchangeCodeForToken(code, closing.signal)),
    { onError: fail },
  );

  /** Acts on the answer to this request; any other one is false. */
  function follow({ error, state: returnedState, access_token, code }: LinkedinAnswer): boolean {
    // Comes before the comparison of states, so a refusal without one still closes the page.
    if (error) CANCELLATIONS.includes(error) ? onClose() : fail();
    else if (returnedState !== state) return false;
    else if (access_token) onSuccess(access_token);
    else if (code) exchange(code);
    else return false;
    return true;
  }

  function handleVisit(address: string): boolean {
    const answer = readAnswer(address);
    // An answer that was not acted on leaves this false, so the right one may still follow.
    if (answer && !isAnswered.current) isAnswered.current = follow(answer);
    return answer !== undefined;
  }

  return {
    address: createAuthorizationAddress(state),
    handleVisit,
    handleFailure() {
      // Once answered, a page that fails to load no longer matters.
      if (!isAnswered.current) fail();
    },
    isExchanging,
  };
}
