/*
 * Passes the wanted look of the screen to `logDeviceCall`, without changing the page.
 */
import { logDeviceCall } from './deviceLog';

export const fillScreen = (isFull: boolean) => logDeviceCall('screen', isFull ? 'full' : 'upright');
export const darkenNavigationBar = () => logDeviceCall('screen', 'navigationBarDark');
