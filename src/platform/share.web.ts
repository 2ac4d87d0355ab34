import { logDeviceCall } from './deviceLog';

/** Not every browser has a share sheet. */
export async function shareText(text: string): Promise<void> {
  logDeviceCall('share', 'text', text);
  await navigator.share?.({ text });
}
