import type { DownloadedFile } from './downloadsFolder';

/** The browser saves where it saves everything. */
export async function saveToDownloads({ url, fileName }: DownloadedFile): Promise<void> {
  const reply = await fetch(url);
  if (!reply.ok) throw new Error(`Download failed with status ${reply.status}`);
  const link = document.createElement('a');
  link.href = URL.createObjectURL(await reply.blob());
  link.download = fileName;
  link.click();
  URL.revokeObjectURL(link.href);
}
