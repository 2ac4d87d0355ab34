import { useEffect, useState } from 'react';
import { useForm } from '#/core/forms/useForm';
import { HttpError } from '#/core/http/HttpError';
import { parseErrorMessage, showErrorMessage } from '#/core/messages';
import type { SignInParams } from '#/core/navigation/routeParams';
import { isWorthRetrying } from '#/core/requests/isWorthRetrying';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { otpValidationSchema } from '#/one-time-code/otpValidationSchema';
import { resendMoment } from '#/one-time-code/resendMoment';
import { takeEarlyCode, useSms } from '#/one-time-code/useSms';
import { useOtpCalls } from './useOtpCalls';

/** The code that was sent last. */
interface Attempt {
  code: string;
  failure?: string;
  /** The code itself is wrong: to send it again the user has to change it. */
  isRefused?: boolean;
}

export function useOtpVerification(routeParams: SignInParams['OtpVerification']) {
  const { otpCells = 5, subscriptionPlanId, ...params } = routeParams;
  const { isForDevices, captchaRef, devicesSheet, ...calls } = useOtpCalls(routeParams);
  const [resendAt, setResendAt] = useState(() => resendMoment(routeParams.remain_time));
  const [attempt, setAttempt] = useState<Attempt>({ code: '' });
  /** A code that is to be sent as soon as no other one is being checked. */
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
        const failure = parseErrorMessage(error);
        const isRefused = !(error instanceof HttpError && isWorthRetrying(error));
        if (isForDevices) showErrorMessage(failure);
        else setAttempt(({ code }) => ({ code, failure, isRefused }));
      },
    },
  );

  /** The field opens anew for each code that is to be typed. */
  const [fieldKey, setFieldKey] = useState(0);
  /** Makes room for the new code, unless that came by SMS before the reply did. */
  const dropCode = useLatestCallback((formerCode: string) => {
    if (isForDevices || form.values.code !== formerCode) return;
    form.setValue('code', '');
    setFieldKey(fieldKey + 1);
  });
  const resend = useAction(
    async () => {
      setResendAt(resendMoment(await calls.resend()));
      dropCode(code);
    },
    { report: reportOf('Resend Failed') },
  );
  const isBusy = check.isRunning || resend.isRunning;
  const isHeldBack = devicesSheet.signIn !== null;

  // Whoever comes from the password has no code yet.
  useEffect(() => {
    if (isForDevices) resend.run();
  }, [isForDevices, resend.run]);

  useEffect(() => {
    // A code may come once more when the first one has led to the devices already.
    if (!due || check.isRunning || isHeldBack) return;
    setDue('');
    check.run(due);
  }, [due, check.isRunning, isHeldBack, check.run]);

  /** Typed or read twice, a code is checked once. */
  const send = (newCode: string) => {
    const isUnderWay = check.isRunning && attempt.code === newCode;
    if (!isUnderWay) setDue(newCode);
  };
  const onReadBody = (readCode: string) => {
    form.setValue('code', readCode);
    send(readCode);
  };
  useSms({ onReadBody });
  useEffect(() => {
    const earlyCode = takeEarlyCode();
    if (earlyCode) onReadBody(earlyCode);
  }, []);

  const { failure, isRefused } = attempt.code === code ? attempt : {};
  const canSubmit = form.isValid && !isRefused;
  return {
    captchaRef,
    isForDevices,
    fieldKey,
    codeInput: {
      value: code,
      cells: otpCells,
      errorMessage: failure,
      onChangeText: (text: string) => form.setValue('code', text),
    },
    canSubmit,
    isBusy,
    submit() {
      if (canSubmit) send(code);
    },
    resendAt,
    resend() {
      if (!isBusy) resend.run();
    },
    devicesSheet,
  };
}
