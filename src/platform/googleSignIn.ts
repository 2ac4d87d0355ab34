import { GoogleSignin } from '@react-native-google-signin/google-signin';
import { t } from '#/texts/t';
import { settings } from './settings';

/** Lets the user choose a Google account. Gives its access token, or nothing when they chose none. */
export async function signInWithGoogle(): Promise<string | null> {
  try {
    GoogleSignin.configure({ webClientId: settings.GOOGLE_CLIENT_ID, offlineAccess: true });
    await GoogleSignin.hasPlayServices({ showPlayServicesUpdateDialog: true });
    // The service would go on with the account of the last time, without asking.
    await GoogleSignin.signOut();
    const { type } = await GoogleSignin.signIn();
    return type === 'success' ? (await GoogleSignin.getTokens()).accessToken : null;
  } catch (cause) {
    throw new Error(t('errors.socialLoginError'), { cause });
  }
}
