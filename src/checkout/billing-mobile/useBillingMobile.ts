/*
 * Leads from the number to the code and on to `onSettled`. `submitMobile` either opens the code's
 * sheet or, when no code is needed, settles at once; `submitCode` settles once the code is
 * accepted. `sentCode` ties the steps together: it holds the number that the code is checked
 * against and the seconds until another may be sent.
 */
import { useState } from 'react';
import { type BillingMobileReply, cartApi } from '#/core/api/cartApi';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage, showInfoMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { requestCode } from './requestCode';
import type { useBillingSheets } from './useBillingSheets';

type BillingSheets = ReturnType<typeof useBillingSheets>;

const SECONDS_TO_RESEND = 120;

/** What the sheets ask for: the order's mobile number and its proof. `onSettled` goes on to pay. */
export function useBillingMobile(sheets: BillingSheets, onSettled: () => Promise<void>) {
  const [sentCode, setSentCode] = useState<BillingMobileReply>({});
  const [otpErrMsg, setOtpErrMsg] = useState('');
  // Reads the step of the latest render. After an `await`, the `sheets` of the running action
  // would still show the step at which it began.
  const isAt = useLatestCallback((step: BillingSheets['step']) => sheets.step === step);

  // A `remain_time` of 90 is kept; one that is missing or 0 becomes 120.
  const awaitCode = ({ remain_time, mobile }: BillingMobileReply) => {
    setOtpErrMsg('');
    setSentCode({ mobile, remain_time: remain_time || SECONDS_TO_RESEND });
  };

  async function settle() {
    sheets.close();
    await onSettled();
  }

  const submitMobile = useAction(async (mobile: string) => {
    const sent = await requestCode(mobile);
    // Whoever has closed the sheet meanwhile doesn't want to pay now.
    if (!isAt('mobile')) return;
    // Refusals have thrown in `requestCode` by now, so no `status` here means that there is no
    // code to wait for.
    if (!sent.status) return settle();
    awaitCode(sent);
    sheets.open('code');
  });

  const submitCode = useAction(
    async (code: string) => {
      const proof = { mobile: sentCode.mobile ?? '', code };
      accepted(await cartApi.verifyMobile(proof).fetch());
      // A code accepted after its sheet was closed doesn't lead on to pay.
      if (isAt('code')) await settle();
    },
    { onError: (error) => setOtpErrMsg(parseErrorMessage(error)) },
  );

  const resendCode = useAction(async () => {
    setOtpErrMsg('');
    // The countdown starts anew only for another time than before.
    setSentCode({ mobile: sentCode.mobile });
    const sent = await requestCode(sentCode.mobile ?? '');
    awaitCode(sent);
    showInfoMessage(sent.message);
  });

  return {
    ...sheets,
    sentCode,
    otpErrMsg,
    submitMobile: submitMobile.run,
    isSendingMobile: submitMobile.isRunning,
    submitCode: submitCode.run,
    isCheckingCode: submitCode.isRunning,
    resendCode: resendCode.run,
    isResending: resendCode.isRunning,
    // Goes through `ask` rather than `open`, as this gap turns on `editPhoneMode`, which makes the
    // number required.
    editMobile() {
      setOtpErrMsg('');
      sheets.ask('verify_phone_number');
    },
  };
}
