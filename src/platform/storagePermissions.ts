import { PermissionsAndroid, Platform } from 'react-native';

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Android 13, which knows these permissions no more. */
const NO_LONGER_ASKED = 33;
/** Android 10, where every app may add to the Downloads folder. */
const DOWNLOADS_ARE_OPEN = 29;

/** Whether the app may use shared storage. A failure counts as no. */
export async function checkStoragePermissions(): Promise<boolean> {
  if (Number(Platform.Version) >= NO_LONGER_ASKED) return true;
  const answers = [READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE].map(PermissionsAndroid.check);
  return (await Promise.all(answers).catch(() => [false])).every(Boolean);
}

export async function requestStoragePermissions(): Promise<boolean> {
  const answers = await PermissionsAndroid.requestMultiple([
    READ_EXTERNAL_STORAGE,
    WRITE_EXTERNAL_STORAGE,
  ]).catch((error) => {
    console.warn('Storage permissions', error);
    return { denied: 'denied' };
  });
  return Object.values(answers).every((answer) => answer === 'granted');
}

/** Whether the app may save to the phone's Downloads folder; asks for it where that is needed. */
export const allowDownloads = async (): Promise<boolean> =>
  Number(Platform.Version) >= DOWNLOADS_ARE_OPEN ||
  (await checkStoragePermissions()) ||
  (await requestStoragePermissions());
