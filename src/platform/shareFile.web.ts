import { logDeviceCall } from './deviceLog';
import { openFile } from './files.web';
import type { SharedFile } from './shareFile';

/** Not every browser has a share sheet, or one that takes files. */
export async function shareFile(shared: SharedFile): Promise<void> {
  logDeviceCall('share', 'file', shared);
  const { address, mimeType, title, message } = shared;
  const bytes = await (await openFile(address)).getFile();
  const data = { title, text: message, files: [new File([bytes], bytes.name, { type: mimeType })] };
  if (navigator.canShare?.(data)) await navigator.share(data);
}
