import { useState } from 'react';
import { useProfile } from '#/account/useProfile';
import { userApi } from '#/core/api/userApi';
import { useAuth } from '#/core/auth/useAuth';
import { accepted } from '#/core/http/accepted';
import type { SignInParams } from '#/core/navigation/routeParams';
import { useAppNavigation } from '#/core/navigation/useAppNavigation';
import { authApi } from '../api/authApi';
import { deviceApi } from '../api/deviceApi';
import { getAuthDeviceNameParam } from '../api/getAuthDeviceNameParam';
import { useCaptcha } from '../captcha/useCaptcha';
import { useLimitedSignIn } from '../devices/useLimitedSignIn';

/**
 * What the code is for: to sign in, to see the devices that the account is signed in on, or to
 * confirm the signed-in user's mobile number.
 */
type Purpose = 'signIn' | 'deviceLimit' | 'profile';

interface CodeCalls {
  /** Goes on to what the code is for, or rejects. */
  check(code: string): Promise<void>;
  /** Has another code sent, and tells after how many seconds one more may follow. */
  resend(): Promise<number | undefined>;
}

/** What the code screen asks of the platform, by what it was opened for. */
export function useOtpCalls({
  mobile = '',
  remain_time,
  username = '',
  limitDeviceMode,
  subscriptionPlanId,
}: SignInParams['OtpVerification']) {
  const navigation = useAppNavigation();
  const { isLoggedIn } = useAuth();
  const { verifyUser } = useProfile({ revalidateOnFocus: false });
  const { captchaRef, getCaptchaToken } = useCaptcha();
  const { signInWith, showDevices, devicesSheet } = useLimitedSignIn(subscriptionPlanId);

  const [purpose] = useState<Purpose>(() => {
    if (limitDeviceMode) return 'deviceLimit';
    return remain_time || !isLoggedIn ? 'signIn' : 'profile';
  });

  const calls: Record<Purpose, CodeCalls> = {
    signIn: {
      async check(code) {
        const device_name = getAuthDeviceNameParam();
        const recaptcha_token = await getCaptchaToken();
        const proof = { username: mobile, code, device_name, recaptcha_token };
        await signInWith(mobile, authApi.validateOtp(proof));
      },
      async resend() {
        const { data } = accepted(await authApi.otpLogin(mobile, await getCaptchaToken()).fetch());
        if (data?.mobile) navigation.setParams({ mobile: data.mobile });
        return data?.remain_time;
      },
    },
    deviceLimit: {
      async check(code) {
        const { data } = accepted(await deviceApi.validateOtp({ username, code }).fetch());
        if (!data?.temp_id) throw new Error();
        await showDevices(data.temp_id);
      },
      async resend() {
        const { data } = accepted(await deviceApi.sendOtp({ username }).fetch());
        return data?.remain_time;
      },
    },
    profile: {
      async check(code) {
        accepted(await verifyUser({ type: 'mobile', code, mobile }));
        navigation.goBack();
      },
      async resend() {
        accepted(await userApi.requestVerify({ type: 'mobile', value: mobile }).fetch());
        return undefined;
      },
    },
  };

  return {
    ...calls[purpose],
    isForDevices: purpose === 'deviceLimit',
    captchaRef,
    devicesSheet,
  };
}
