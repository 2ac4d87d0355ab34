import { useRef } from 'react';
import { whileInView } from '#/core/requests/whileWanted';
import type { RecaptchaClient } from '#/platform/Recaptcha';

const ACTION = 'your_action';

/** Empty while the platform asks for no captcha. */
async function getToken(client: RecaptchaClient | null): Promise<string> {
  try {
    return (await client?.getToken(ACTION)) ?? '';
  } catch (failure) {
    console.error('ReCAPTCHA Error:', failure);
    throw failure;
  }
}

/** Hand `captchaRef` to the screen's `Captcha`, and ask for a token with every protected call. */
export function useCaptcha() {
  const captchaRef = useRef<RecaptchaClient>(null);

  const getCaptchaToken = () => getToken(captchaRef.current);

  return {
    captchaRef,
    getCaptchaToken: () => whileInView(getCaptchaToken()),
    /** For what goes out also when the page was left. */
    getTokenInBackground: getCaptchaToken,
  };
}
