import { lockAsync, OrientationLock } from 'expo-screen-orientation';

const lock = (orientation: OrientationLock) => {
  lockAsync(orientation).catch(() => {});
};

export const lockPortrait = () => lock(OrientationLock.PORTRAIT_UP);
/** Turns with the phone, even while the phone's own rotation is off. */
export const unlockOrientation = () => lock(OrientationLock.ALL);
