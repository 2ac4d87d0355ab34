import type { DownloadedFile } from './deviceStorage';
import { openStore } from './keyValueStore.web';

/** A page doesn't see what the browser has saved: it remembers the names. */
const saved = openStore('downloads');

/** The browser saves where it saves everything. */
export async function saveToDownloads({ url, fileName }: DownloadedFile): Promise<boolean> {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`Download failed with status ${reply.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = fileName;
  link.click();
  URL.revokeObjectURL(link.href);
  saved.set(fileName, 'saved');
  return true;
}

export const isInDownloads = async (fileName: string): Promise<boolean> =>
  saved.getString(fileName) !== undefined;

export async function openDownloads(): Promise<void> {
  throw new Error('A page has no way into the Downloads folder.');
}
