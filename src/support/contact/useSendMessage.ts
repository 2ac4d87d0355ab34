import { Keyboard } from 'react-native';
import { userApi } from '#/core/api/userApi';
import { useLiveForm } from '#/core/forms/useLiveForm';
import { isAccepted } from '#/core/http/isAccepted';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { useAction } from '#/core/requests/useAction';
import { useCaptcha } from '#/sign-in/captcha/useCaptcha';
import { t } from '#/texts/t';
import { sendMessageValidationSchema } from './sendMessageValidationSchema';

const EMPTY = { name: '', email: '', mobile: '', subject: '', text: '' };

export function useSendMessage() {
  const navigation = useAppNavigation();
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const form = useLiveForm(EMPTY, sendMessageValidationSchema);

  const { run, isRunning } = useAction(async () => {
    const recaptcha_token = await getCaptchaToken();
    const reply = await userApi.contactUs({ ...form.values, recaptcha_token }).fetch();
    if (!isAccepted(reply)) return;
    showInfoMessage(t('profile.message'));
    navigation.goBack();
  });

  const send = () => {
    if (!form.isValid) return;
    Keyboard.dismiss();
    run();
  };
  return { form, captchaRef, send, isSending: isRunning };
}
