import { logDeviceCall } from './deviceLog';

/** A page that came over plain HTTP has no clipboard. */
export async function copyText(text: string): Promise<void> {
  logDeviceCall('clipboard', 'copy', text);
  await navigator.clipboard?.writeText(text);
}
