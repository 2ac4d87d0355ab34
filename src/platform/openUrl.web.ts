import { logDeviceCall } from './deviceLog';

export async function openUrl(url: string): Promise<void> {
  logDeviceCall('openUrl', 'open', url);
  const { protocol } = new URL(url, location.href);
  // Such an address is a program that would run as part of the app.
  if (protocol === 'javascript:') throw new Error(`Not an address to open: ${url}`);

  const page = /^https?:$/.test(protocol) ? window.open(url) : null;
  if (page) page.opener = null;
  else location.assign(url);
}
