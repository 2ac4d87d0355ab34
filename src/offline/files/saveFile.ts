import { removeFile, renameFile } from '#/platform/files';
import { transfer } from '#/platform/transfer';

/** The servers of the lessons are asked as a phone's browser asks them. */
const USER_AGENT =
  'Mozilla/5.0 (Linux; Android 10; Mobile) AppleWebKit/537.36 (KHTML, like Gecko) Chrome/114.0.0.0 Mobile Safari/537.36';

/** How long a transfer may bring nothing. */
const PATIENCE_MS = 30_000;

interface SaveOptions {
  signal: AbortSignal;
  /** The share that has arrived, from 0 to 1; 0 while the size isn't known. */
  onProgress?: (share: number) => void;
}

const PART = '.part';
export const isUnfinished = (fileName: string) => fileName.endsWith(PART);

/** Downloads a file, which stands under its name only once it is whole. */
export async function saveFile(
  url: string,
  folder: string,
  name: string,
  { signal: givenSignal, onProgress }: SaveOptions,
): Promise<string> {
  const part = `${name}${PART}`;
  const silence = new AbortController();
  const signal = AbortSignal.any([givenSignal, silence.signal]);
  const giveUp = () => silence.abort();
  let timer = setTimeout(giveUp, PATIENCE_MS);
  try {
    await transfer({
      url,
      folder,
      name: part,
      userAgent: USER_AGENT,
      signal,
      onProgress(bytesWritten, totalBytes) {
        clearTimeout(timer);
        timer = setTimeout(giveUp, PATIENCE_MS);
        onProgress?.(totalBytes > 0 ? bytesWritten / totalBytes : 0);
      },
    });
    if (signal.aborted) throw new Error('Cancelled');
    await renameFile(`${folder}/${part}`, name);
    return `${folder}/${name}`;
  } catch (error) {
    await removeFile(`${folder}/${part}`);
    throw error;
  } finally {
    clearTimeout(timer);
  }
}
