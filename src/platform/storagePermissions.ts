import { PermissionsAndroid, Platform } from 'react-native';

const { READ_EXTERNAL_STORAGE, WRITE_EXTERNAL_STORAGE } = PermissionsAndroid.PERMISSIONS;

/** Android 13, which knows these permissions no more. */
const NO_LONGER_ASKED = 33;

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
