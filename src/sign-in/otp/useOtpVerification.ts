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
  /** What was wrong with the code; the user has to change it before it is sent again. */
  const [refusal, setRefusal] = useState('');
  const form = useForm({ code: '' }, otpValidationSchema(otpCells), () => setRefusal(''));

  const reportOf = (Msg: string) =>
    isForDevices ? undefined : { screen: 'Otp Verification Screen', Msg, params };
  const check = useAction(calls.check, {
    report: reportOf('Verify code Failed'),
    onError(error) {
      const text = parseErrorMessage(error);
      isForDevices ? showErrorMessage(text) : setRefusal(text);
    },
  });
  const resend = useAction(calls.resend, { report: reportOf('Resend Failed') });
  const isBusy = check.isRunning || resend.isRunning;

  // Whoever comes from the password has no code yet.
  useEffect(() => {
    if (isForDevices) resend.run();
  }, [isForDevices, resend.run]);

  useSms({
    onReadBody(code) {
      form.setValue('code', code);
      if (!isBusy) check.run(code);
    },
  });

  const { code } = form.values;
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
      if (canSubmit && !isBusy) check.run(code);
    },
    resendAt,
    resend() {
      if (!isBusy) resend.run();
    },
    devicesSheet,
  };
}
