import { http } from '#/core/http/http';
import type { AuthResult } from '#/core/records/AuthResult';

/** How a sign-in names this device and proves that no machine asks. */
interface SignInProof {
  /** From `getAuthDeviceNameParam`. */
  device_name: string;
  /** Empty while the platform asks for no captcha. */
  recaptcha_token: string;
}

interface ForgottenPassword {
  username: string;
  /** A code by SMS, or a link with a token by e-mail. */
  verify_type: 'code' | 'token';
  recaptcha_token: string;
}

interface NewPassword {
  username: string;
  code: string;
  password: string;
  password_confirmation: string;
  verify_type: 'token';
}

/** A code was sent to the mobile number; the next one may be asked for after so many seconds. */
export interface SentCode {
  mobile?: string;
  remain_time?: number;
}

type SignIn = { data: AuthResult };

/** Signing in and out. A call that signs in may meet the limit on devices: see `isDeviceLimit`. */
export const authApi = {
  otpLogin: (mobile: string, recaptcha_token: string) =>
    http.post<{ data: SentCode }>({
      url: 'v1/auth/otp',
      data: { mobile, digits: 5, platform: 'application', source: 'sorvenda', recaptcha_token },
      isSecure: false,
    }),
  validateOtp: (data: SignInProof & { username: string; code: string }) =>
    http.post<SignIn>({ url: 'v1/auth/otp/validate', data, isSecure: false }),
  basicLogin: (data: SignInProof & { username: string; password: string }) =>
    http.post<SignIn>({ url: 'v1/auth/basic', data, isSecure: false }),
  socialLogin: (
    provider: 'google' | 'linkedin',
    data: { access_token: string; device_name: string },
  ) => http.post<SignIn>({ url: `v1/auth/social-front/${provider}`, data, isSecure: false }),
  /** Completes a sign-in that the limit on devices held back. */
  loginWithTempId: (temp_id: string, device_name: string) =>
    http.post<SignIn>({ url: 'v1/auth/token', data: { temp_id, device_name } }),
  logout: () => http.post({ url: 'v1/auth/logout' }),

  forgotPassword: (data: ForgottenPassword) =>
    http.post<{ data: Partial<SentCode & { email: string }> }>({
      url: 'v1/auth/password/forgot',
      data,
      isSecure: false,
    }),
  resetPass: (data: NewPassword) => http.post<SignIn>({ url: 'v1/auth/password/change', data }),
};
