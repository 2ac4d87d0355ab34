/** In the order of asking: "iPadOS, an iOS device" is an iPad. */
const KINDS = ['ipad', 'ios', 'android', 'windows', 'linux', 'mac'] as const;

export type DeviceKind = (typeof KINDS)[number] | 'unknown';

/** What sort of device it is, by the name that it gave itself. */
export const deviceKindOf = (info = ''): DeviceKind =>
  KINDS.find((kind) => info.toLowerCase().includes(kind)) ?? 'unknown';
