import { useState } from 'react';
import { type BillingMobileReply, cartApi } from '#/core/api/cartApi';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage, showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { useSheets } from '#/widgets/sheets/useSheets';
import type { BillingGap } from '../payment/paymentRequest';
import { requestCode } from './requestCode';

type Step = 'mobile' | 'code';

const SECONDS_TO_RESEND = 120;

/** Asks for the order's mobile number and for the code that proves it; `onSettled` goes on to pay. */
export function useBillingMobile(onSettled: () => Promise<void>) {
  const { sheet: step, open, close } = useSheets<Step>();
  const [editPhoneMode, setEditPhoneMode] = useState(false);
  const [sentCode, setSentCode] = useState<BillingMobileReply>({});
  const [otpErrMsg, setOtpErrMsg] = useState('');
  const isAt = useLatestCallback((asked: Step) => step === asked);

  const awaitCode = ({ remain_time, mobile }: BillingMobileReply) => {
    setOtpErrMsg('');
    setSentCode({ mobile, remain_time: remain_time || SECONDS_TO_RESEND });
  };

  const submitMobile = useAction(async (mobile: string) => {
    const sent = await requestCode(mobile);
    // Whoever has closed the sheet meanwhile doesn't want to pay now.
    if (!isAt('mobile')) return;
    if (!sent.status) return settle();
    awaitCode(sent);
    open('code');
  });

  const submitCode = useAction(
    async (code: string) => {
      const proof = { mobile: sentCode.mobile ?? '', code };
      accepted(await cartApi.verifyMobile(proof).fetch());
      if (isAt('code')) await settle();
    },
    { onError: (error) => setOtpErrMsg(parseErrorMessage(error)) },
  );

  const resendCode = useAction(async () => {
    // The countdown starts anew only for another time than before.
    setSentCode({ mobile: sentCode.mobile });
    const sent = await requestCode(sentCode.mobile ?? '');
    awaitCode(sent);
    showInfoMessage(sent.message);
  });

  async function settle() {
    close();
    await onSettled();
  }

  return {
    step,
    editPhoneMode,
    sentCode,
    otpErrMsg,
    submitMobile: submitMobile.run,
    isSendingMobile: submitMobile.isRunning,
    submitCode: submitCode.run,
    isCheckingCode: submitCode.isRunning,
    resendCode: resendCode.run,
    isResending: resendCode.isRunning,
    ask(gap: BillingGap) {
      if (gap === 'verify_phone_number') setEditPhoneMode(true);
      open('mobile');
    },
    editMobile() {
      setEditPhoneMode(true);
      setOtpErrMsg('');
      open('mobile');
    },
    close,
  };
}
