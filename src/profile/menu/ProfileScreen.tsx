import { useAuth } from '#/core/auth/useAuth';
import { useSignInGuard } from '#/sign-in/useSignInGuard';
import { ProfileLoggedInScreen } from './ProfileLoggedInScreen';

/** The tab of what is one's own; whoever isn't signed in is asked to. */
export function ProfileScreen() {
  useSignInGuard();
  return useAuth().isLoggedIn && <ProfileLoggedInScreen />;
}
