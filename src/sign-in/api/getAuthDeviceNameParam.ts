import { deviceInfo } from '#/platform/deviceInfo';

/** How the user finds this device in the list of those that are signed in. */
export function getAuthDeviceNameParam({ isTablet, brand, system } = deviceInfo): string {
  const kind = isTablet ? 'Tablet' : 'Mobile';
  return [kind, ...(brand ? [brand] : []), system, 'Application'].join(' - ');
}
