import { deviceStorage } from './deviceStorage';
import { transfer } from './transfer';

export interface DownloadedFile {
  url: string;
  /** A plain name, which the file gets in the folder. */
  fileName: string;
  mimeType: string;
  /** Stands in the system's notification. */
  description: string;
}

const USER_AGENT = 'Mozilla/5.0';

/** Saves a file where the phone's own file tools show it. */
export async function saveToDownloads(file: DownloadedFile): Promise<void> {
  if (!deviceStorage) throw new Error('The phone gives no Downloads folder.');
  try {
    await deviceStorage.download({ ...file, userAgent: USER_AGENT });
  } catch (error) {
    // Some phones have their download manager switched off.
    console.warn('The download manager failed', error);
    await transfer({
      url: file.url,
      folder: deviceStorage.getDownloadsFolder(),
      name: file.fileName,
      userAgent: USER_AGENT,
    });
  }
}
