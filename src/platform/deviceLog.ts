declare global {
  var deviceLog: DeviceCall[] | undefined;
}

export type DeviceService =
  | 'analytics'
  | 'billing'
  | 'clipboard'
  | 'crashReport'
  | 'openUrl'
  | 'permission'
  | 'review'
  | 'share'
  | 'signIn'
  | 'screen'
  | 'files';

interface DeviceCall {
  service: DeviceService;
  action: string;
  data?: unknown;
}

/** What a browser can't really do is written down here, where tests read it. Never hand it a secret. */
export function logDeviceCall(service: DeviceService, action: string, data?: unknown) {
  globalThis.deviceLog ??= [];
  globalThis.deviceLog.push({ service, action, data });
}
