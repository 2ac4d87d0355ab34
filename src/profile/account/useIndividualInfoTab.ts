import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { userApi } from '#/core/api/userApi';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { accepted } from '#/core/http/accepted';
import { parseErrorMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { useLastKnown } from '#/core/useLastKnown';
import { t } from '#/texts/t';
import { showMessageAtTop } from '../showMessageAtTop';
import { useProfileAction } from '../useProfileAction';
import { type ContactType, canBeConfirmed } from './contactRules';
import { getPersonalFields } from './getPersonalFields';

export function useIndividualInfoTab() {
  const { gendersList, updateProfile, verifyUser, mutate, ...profile } = useProfile();
  const userInfo = useLastKnown(profile.userInfo);
  const { mobile = '', email = '', is_mobile_confirm, is_email_confirm } = userInfo ?? {};
  const stored = { mobile, email };
  const form = useLiveForm(stored, {});
  /** Where the code went that is being asked for. */
  const [codeMobile, setCodeMobile] = useState<string | null>(null);
  const [otpError, setOtpError] = useState<string | null>(null);
  const [changePasswordVisible, setChangePasswordVisible] = useState(false);

  const { run: requestProof, isRunning: verifyLoading } = useProfileAction(
    async (type: ContactType, value: string) => {
      if (type === 'mobile') setOtpError(null);
      if (value !== stored[type]) accepted(await updateProfile({ [type]: value }));
      accepted(await userApi.requestVerify({ type, value }).fetch());
      if (type === 'mobile') {
        setCodeMobile(value);
      } else {
        showMessageAtTop(t('profile.alarmCheckEmail'));
        await mutate();
      }
    },
  );

  const { run: verifyCode, isRunning: otpLoading } = useAction(
    async (code: string, mobile: string) => {
      setOtpError(null);
      accepted(await verifyUser({ type: 'mobile', code, mobile }));
      // The sheet may ask about another number by now.
      setCodeMobile((asked) => (asked === mobile ? null : asked));
      showMessageAtTop(t('successMessage.verifyMobile'));
    },
    { onError: (error) => setOtpError(parseErrorMessage(error)) },
  );

  const contact = (type: ContactType, isConfirmed: boolean) => {
    const { value, onChangeText } = form.field(type);
    return {
      value,
      onChangeText,
      isConfirmed,
      isVerifying: verifyLoading,
      onVerify: canBeConfirmed[type](value) ? () => requestProof(type, value) : undefined,
    };
  };

  return {
    personalFields: getPersonalFields(userInfo ?? {}, gendersList),
    mobile: contact('mobile', is_mobile_confirm === 1),
    email: contact('email', is_email_confirm === 1),
    codeMobile,
    otpError,
    otpLoading,
    verifyLoading,
    onVerifyOtp(code: string) {
      if (codeMobile !== null) verifyCode(code, codeMobile);
    },
    resendMobileOtp() {
      if (codeMobile !== null) requestProof('mobile', codeMobile);
    },
    onCloseOtp() {
      setCodeMobile(null);
      setOtpError(null);
    },
    changePasswordVisible,
    setChangePasswordVisible,
  };
}
