import { logDeviceCall } from './deviceLog';

export const lockPortrait = () => logDeviceCall('screen', 'portrait');
export const lockLandscape = () => logDeviceCall('screen', 'landscape');
export const unlockOrientation = () => logDeviceCall('screen', 'any');
