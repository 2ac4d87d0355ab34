/*
 * Maps the names of the sign-in routes to loaders of their screens. An import runs only when its
 * load is called, so reading this table loads no screen.
 */
import type { RouteTable } from '#/core/navigation/RouteTable';
import type { SignInParams } from '#/core/navigation/routeParams';

export const signInRoutes: RouteTable<keyof SignInParams> = {
  Login: { load: () => import('./login/LoginScreen') },
  OtpVerification: { load: () => import('./otp/OtpVerificationScreen') },
  ForgotPass: { load: () => import('./password/ForgotPassScreen') },
  RecoveryPassword: { load: () => import('./password/RecoveryPasswordScreen') },
  LoginWithUserPass: { load: () => import('./password/LoginWithUserPassScreen') },
  NewPassword: { load: () => import('./password/NewPasswordScreen') },
};
