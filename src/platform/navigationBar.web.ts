import { logDeviceCall } from './deviceLog';

export const showNavigationBar = () => logDeviceCall('screen', 'navigationBarShown');
export const hideNavigationBar = () => logDeviceCall('screen', 'navigationBarHidden');
