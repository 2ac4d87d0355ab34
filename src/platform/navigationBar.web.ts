/*
 * Passes each wish about the system's buttons to `logDeviceCall`; nothing on the page changes.
 */
import { logDeviceCall } from './deviceLog';

export const darkenNavigationBar = () => logDeviceCall('screen', 'navigationBarDark');
export const hideNavigationBar = () => logDeviceCall('screen', 'navigationBarHidden');
export const showNavigationBar = () => logDeviceCall('screen', 'navigationBarShown');
