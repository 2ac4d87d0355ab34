import type { DeviceInfo } from './deviceInfo';

/** The phone that the browser stands for. */
export const deviceInfo: DeviceInfo = { isTablet: false, brand: '', system: 'Android 13' };
