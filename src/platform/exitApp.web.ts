/*
 * Logs the wish to leave; the page stays open.
 */
import { logDeviceCall } from './deviceLog';

export const exitApp = () => logDeviceCall('screen', 'exit');
