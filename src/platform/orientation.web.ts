/*
 * Passes the wanted orientation to `logDeviceCall`; the page isn't turned.
 */
import { logDeviceCall } from './deviceLog';

export const lockPortrait = () => logDeviceCall('screen', 'portrait');
export const unlockOrientation = () => logDeviceCall('screen', 'any');
