import type { RouteTable } from '#/core/navigation/RouteTable';
import type { SignInParams } from '#/core/navigation/routeParams';

export const signInRoutes: RouteTable<keyof SignInParams> = {
  Login: { load: async () => (await import('./login/LoginScreen')).LoginScreen },
  OtpVerification: {
    load: async () => (await import('./otp/OtpVerificationScreen')).OtpVerificationScreen,
  },
  ForgotPass: { load: async () => (await import('./password/ForgotPassScreen')).ForgotPassScreen },
  RecoveryPassword: {
    load: async () => (await import('./password/RecoveryPasswordScreen')).RecoveryPasswordScreen,
  },
  LoginWithUserPass: {
    load: async () => (await import('./password/LoginWithUserPassScreen')).LoginWithUserPassScreen,
  },
  NewPassword: {
    load: async () => (await import('./password/NewPasswordScreen')).NewPasswordScreen,
  },
};
