/*
 * Stands in for the captcha in a browser: shows nothing, logs the action and answers with a fixed
 * token.
 */
import { useImperativeHandle } from 'react';
import { logDeviceCall } from './deviceLog';
import type { RecaptchaProps } from './Recaptcha';

export function Recaptcha({ ref }: RecaptchaProps) {
  useImperativeHandle(ref, () => ({
    async getToken(action) {
      logDeviceCall('signIn', 'captcha', action);
      return 'demo-captcha-token';
    },
  }));
  return null;
}
