import { Linking } from 'react-native';
import { type DownloadedFile, deviceStorage } from './deviceStorage';
import { fileExists, removeFile, renameFile } from './files';
import { transfer } from './transfer';

const USER_AGENT = 'Mozilla/5.0';

/** Memory cards know no such signs; an address that ends in a query brings some. */
const toCardName = (name: string) => name.replace(/["*:<>?|]/g, '_');

/** Saves a file where the phone's own file tools show it; false when that was cancelled in its notification. */
export async function saveToDownloads(file: DownloadedFile): Promise<boolean> {
  if (!deviceStorage) throw new Error('The phone gives no Downloads folder.');
  const fileName = toCardName(file.fileName);
  try {
    return (await deviceStorage.download({ ...file, fileName, userAgent: USER_AGENT })) !== null;
  } catch (error) {
    // Some phones have their download manager switched off.
    console.warn('The download manager failed', error);
    // Under its own name only once it is whole: an earlier copy may have that.
    const folder = deviceStorage.getDownloadsFolder();
    const name = `${fileName}.part`;
    const part = addressIn(folder, name);
    try {
      await transfer({ url: file.url, folder, name, userAgent: USER_AGENT });
      await renameFile(part, fileName);
      return true;
    } catch (failure) {
      await removeFile(part);
      throw failure;
    }
  }
}

/** A name may hold what has a meaning in addresses. */
const addressIn = (folder: string, name: string) => `${folder}/${encodeURIComponent(name)}`;

/** Whether the folder holds a file of this name, as far as the phone lets the app see. */
export const isInDownloads = async (fileName: string): Promise<boolean> =>
  deviceStorage !== null &&
  fileExists(addressIn(deviceStorage.getDownloadsFolder(), toCardName(fileName)));

/** Opens the phone's own list of downloads; fails where there is none. */
export const openDownloads = (): Promise<void> =>
  Linking.sendIntent('android.intent.action.VIEW_DOWNLOADS');
