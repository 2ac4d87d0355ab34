import { PermissionsAndroid, Platform } from 'react-native';

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Android 13, which knows these permissions no more. */
const NO_LONGER_ASKED = 33;
/** Android 10, where every app may add to the Downloads folder. */
const DOWNLOADS_ARE_OPEN = 29;

/** Whether the app may use shared storage; asks whoever hasn't allowed it yet. A failure counts as no. */
export async function allowSharedStorage(): Promise<boolean> {
  if (Number(Platform.Version) >= NO_LONGER_ASKED) return true;
  const answers = await PermissionsAndroid.requestMultiple([
    READ_EXTERNAL_STORAGE,
    WRITE_EXTERNAL_STORAGE,
  ]).catch((error) => {
    console.warn('Storage permissions', error);
    return { denied: 'denied' };
  });
  return Object.values(answers).every((answer) => answer === 'granted');
}

/** The same for the phone's Downloads folder. */
export const allowDownloads = async (): Promise<boolean> =>
  Number(Platform.Version) >= DOWNLOADS_ARE_OPEN || allowSharedStorage();
