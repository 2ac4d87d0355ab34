import { Directory, File } from 'expo-file-system';

export interface Transfer {
  url: string;
  /** A folder that exists, and the name that the file gets in it. */
  folder: string;
  name: string;
  userAgent: string;
  signal?: AbortSignal;
  /** Several times a second. The total is below zero while it isn't known. */
  onProgress?: (bytesWritten: number, totalBytes: number) => void;
}

/** Downloads a file. What had arrived before a failure stays. */
export function transfer({ url, folder, name, userAgent, signal, onProgress }: Transfer) {
  // On shared storage, the module writes only to a file that exists.
  const file = new Directory(folder).createFile(name, null);
  const task = File.createDownloadTask(url, file, {
    headers: { 'User-Agent': userAgent },
    signal,
    onProgress: (progress) => onProgress?.(progress.bytesWritten, progress.totalBytes),
  });
  return new Promise<void>((resolve, reject) => {
    // A task that is cancelled while bytes arrive may never end.
    signal?.addEventListener('abort', () => reject(new Error('Cancelled')));
    task.downloadAsync().then(() => resolve(), reject);
  });
}
