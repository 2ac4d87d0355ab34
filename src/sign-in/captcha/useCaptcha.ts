import { useRef } from 'react';
import { whileInView } from '#/core/requests/whileWanted';
import type { RecaptchaClient } from '#/platform/Recaptcha';

const ACTION = 'your_action';

/** Hand `captchaRef` to the screen's `Captcha`, and ask for a token with every protected call. */
export function useCaptcha() {
  const captchaRef = useRef<RecaptchaClient>(null);

  /** Empty while the platform asks for no captcha. */
  async function getCaptchaToken(): Promise<string> {
    try {
      return (await captchaRef.current?.getToken(ACTION)) ?? '';
    } catch (failure) {
      console.error('ReCAPTCHA Error:', failure);
      throw failure;
    }
  }

  return {
    captchaRef,
    getCaptchaToken: () => whileInView(getCaptchaToken()),
    /** For what goes out also when the page was left. */
    getTokenInBackground: getCaptchaToken,
  };
}
