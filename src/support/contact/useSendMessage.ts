import { useEffect } from 'react';
import { Keyboard } from 'react-native';
import { userApi } from '#/core/api/userApi';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useUnsentText } from '#/core/unsent/useUnsentText';
import { useCaptcha } from '#/sign-in/captcha/useCaptcha';
import { t } from '#/texts/t';
import { sendMessageValidationSchema } from './sendMessageValidationSchema';

const EMPTY = { name: '', email: '', mobile: '', subject: '', text: '' };

export function useSendMessage() {
  const navigation = useAppNavigation();
  const { captchaRef, getTokenInBackground } = useCaptcha();
  const unsent = useUnsentText<typeof EMPTY>('letter', {
    onArrived: () => (navigation.isFocused() ? navigation.goBack() : form.reset(EMPTY)),
  });
  const form = useLiveForm(unsent.start ?? EMPTY, sendMessageValidationSchema);
  const { values } = form;
  useEffect(() => unsent.keep(values), [values]);

  async function submit() {
    const recaptcha_token = await getTokenInBackground();
    const reply = await userApi.contactUs({ ...values, recaptcha_token }).fetchInBackground();
    if (!isAccepted(reply)) return false;
    showInfoMessage(t('profile.message'));
    return true;
  }

  const send = () => {
    if (!form.isValid) return;
    Keyboard.dismiss();
    unsent.send(values, submit);
  };
  return { form, captchaRef, send, isSending: unsent.isOnItsWay };
}
