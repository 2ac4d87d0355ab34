import { brand, DeviceType, deviceType, osName, osVersion } from 'expo-device';

export interface DeviceInfo {
  isTablet: boolean;
  /** Empty when the device doesn't tell. */
  brand: string;
  /** With its version: "Android 13". */
  system: string;
}

export const deviceInfo: DeviceInfo = {
  isTablet: deviceType === DeviceType.TABLET,
  brand: brand ?? '',
  system: `${osName} ${osVersion}`,
};
