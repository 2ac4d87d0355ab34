import { useEffect, useState } from 'react';
import { useForm } from '#/core/forms/useForm';
import { useDelayedCallback } from '#/core/useDelayedCallback';
import { keepScreenPrivate } from '#/platform/crashReport';
import { otpValidationSchema } from './otpValidationSchema';
import { resendMoment } from './resendMoment';
import { useSms } from './useSms';

export const CELLS = 5;

export interface OtpSheetOptions {
  visible: boolean;
  /** Seconds until another code may be asked for. */
  remain_time?: number;
  /** Where the code went. */
  mobile?: string;
  /** May come twice for one code: ignore the second while the first is being checked. */
  onAcceptPress?: (code: string, mobile?: string) => void;
}

export function useOtpSheet({ visible, remain_time, mobile, onAcceptPress }: OtpSheetOptions) {
  const { values, isValid, setValue, reset } = useForm({ code: '' }, otpValidationSchema(CELLS));

  const submit = () => {
    if (visible && isValid) onAcceptPress?.(values.code, mobile);
  };

  // The read code has to reach the field first.
  const submitReadCode = useDelayedCallback(submit, 100);
  useSms({
    onReadBody(code) {
      setValue('code', code);
      submitReadCode();
    },
  });

  useEffect(() => {
    if (!visible) return;
    // A message may be faster than the reply that opens the sheet.
    submitReadCode();
    const endPrivacy = keepScreenPrivate();
    return () => {
      endPrivacy();
      reset();
    };
  }, [visible]);

  return {
    code: values.code,
    setCode: (code: string) => setValue('code', code),
    isComplete: isValid,
    submit,
    resendTime: useResendTime(remain_time),
  };
}

/** The moment from which another code may be asked for. */
function useResendTime(remainTime: number | undefined) {
  const [time, setTime] = useState(() => resendMoment(remainTime));
  useEffect(() => {
    if (remainTime) setTime(resendMoment(remainTime));
  }, [remainTime]);
  return time;
}
