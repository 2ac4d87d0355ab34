import type { Ref } from 'react';
import { useCart } from '#/cart/CartContext';
import { WEBSITE_HOST } from '#/core/websiteHost';
import { Recaptcha, type RecaptchaClient } from '#/platform/Recaptcha';
import { settings } from '#/platform/settings';

/** Draws nothing. It is there only while the platform wants its public calls protected. */
export function Captcha({ ref }: { ref?: Ref<RecaptchaClient> }) {
  const { captchaAvailable } = useCart();
  if (!captchaAvailable || !ref) return null;
  return (
    <Recaptcha
      ref={ref}
      siteKey={settings.CAPTCHA_KEY ?? ''}
      pageAddress={`https://${WEBSITE_HOST}`}
    />
  );
}
