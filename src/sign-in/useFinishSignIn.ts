import { useAuth } from '#/core/auth/useAuth';
import type { AuthResult } from '#/core/records/AuthResult';
import { navigateAfterAuthLogin } from './navigateAfterAuthLogin';

/** The end of every road in: the app is the user's, and shows again what they left to sign in. */
export function useFinishSignIn(subscriptionPlanId?: number) {
  const { login } = useAuth();
  return async (result: AuthResult) => {
    await login(result);
    navigateAfterAuthLogin(subscriptionPlanId);
  };
}
