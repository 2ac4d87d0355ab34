/*
 * Joins the contact form's blank values, rules, captcha and delivery in one hook. On sending,
 * submit gets a captcha token, adds it to the letter and leaves the request to deliver, and
 * onArrived leads back. The captchaRef belongs to the same useCaptcha call as the token.
 */
import { userApi } from '#/core/api/userApi';
import { showInfoMessage } from '#/core/messages';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { deliver } from '#/core/unsent/deliver';
import { useUnsentForm } from '#/core/unsent/useUnsentForm';
import { useCaptcha } from '#/sign-in/captcha/useCaptcha';
import { t } from '#/texts/t';
import { EMPTY_LETTER, sendMessageValidationSchema } from './sendMessageValidationSchema';

export function useSendMessage() {
  const navigation = useAppNavigation();
  const { captchaRef, getTokenInBackground } = useCaptcha();
  const form = useUnsentForm('letter', {
    empty: EMPTY_LETTER,
    rules: sendMessageValidationSchema,
    // The token is awaited first: if that rejects, contactUs is never called.
    async submit(letter) {
      const recaptcha_token = await getTokenInBackground();
      return deliver(userApi.contactUs({ ...letter, recaptcha_token }), () =>
        showInfoMessage(t('profile.message')),
      );
    },
    onArrived: navigation.goBack,
  });
  return { form, captchaRef };
}
