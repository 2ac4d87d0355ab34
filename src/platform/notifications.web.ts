import { logDeviceCall } from './deviceLog';

export const requestUserPermission = () => logDeviceCall('permission', 'notifications');

/** No push messages reach the browser. */
export const ignoreForegroundMessages = () => () => {};
