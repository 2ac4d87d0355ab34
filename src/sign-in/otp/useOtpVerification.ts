import { useEffect, useState } from 'react';
import { useForm } from '#/core/forms/useForm';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import type { SignInParams } from '#/core/navigation/routeParams';
import { useAction } from '#/core/requests/useAction';
import { otpValidationSchema } from '#/one-time-code/otpValidationSchema';
import { useSms } from '#/one-time-code/useSms';
import { useOtpCalls } from './useOtpCalls';

export function useOtpVerification(routeParams: SignInParams['OtpVerification']) {
  const { otpCells = 5, subscriptionPlanId, ...params } = routeParams;
  const { isForDevices, resendAt, captchaRef, devicesSheet, ...calls } = useOtpCalls(routeParams);
  /** The code that was sent last, and what was wrong with it: to send it again the user has to change it. */
  const [attempt, setAttempt] = useState<{ code: string; refusal?: string }>({ code: '' });
  /** A code that is to be sent as soon as nothing else is under way. */
  const [due, setDue] = useState('');
  const form = useForm({ code: '' }, otpValidationSchema(otpCells), () => {
    setAttempt(({ code }) => ({ code }));
    setDue('');
  });
  const { code } = form.values;

  const reportOf = (Msg: string) =>
    isForDevices ? undefined : { screen: 'Otp Verification Screen', Msg, params };
  const check = useAction(
    async (sentCode: string) => {
      setAttempt({ code: sentCode });
      await calls.check(sentCode);
      setDue('');
    },
    {
      report: reportOf('Verify code Failed'),
      onError(error) {
        const refusal = parseErrorMessage(error);
        if (isForDevices) showErrorMessage(refusal);
        else setAttempt((current) => ({ ...current, refusal }));
      },
    },
  );
  const resend = useAction(calls.resend, { report: reportOf('Resend Failed') });
  const isBusy = check.isRunning || resend.isRunning;

  // Whoever comes from the password has no code yet.
  useEffect(() => {
    if (isForDevices) resend.run();
  }, [isForDevices, resend.run]);

  useEffect(() => {
    if (!due || isBusy) return;
    setDue('');
    check.run(due);
  }, [due, isBusy, check.run]);

  useSms({
    onReadBody(readCode) {
      form.setValue('code', readCode);
      setDue(readCode);
    },
  });

  const refusal = attempt.code === code ? attempt.refusal : undefined;
  const canSubmit = form.isValid && !refusal;
  return {
    captchaRef,
    isForDevices,
    codeInput: {
      value: code,
      cells: otpCells,
      errorMessage: refusal,
      onChangeText: (text: string) => form.setValue('code', text),
    },
    canSubmit,
    isBusy,
    submit() {
      const isUnderWay = isBusy && attempt.code === code;
      if (canSubmit && !isUnderWay) setDue(code);
    },
    resendAt,
    resend() {
      if (!isBusy) resend.run();
    },
    devicesSheet,
  };
}
