import { requireOptionalNativeModule } from 'expo';

export interface DownloadedFile {
  url: string;
  /** A plain name, which the file gets in the folder. */
  fileName: string;
  mimeType: string;
  /** Stands in the system's notification. */
  description: string;
}

/** See `modules/device-storage`; tests run without it. */
interface DeviceStorage {
  /** The app's own folder on shared storage, as a "file://" address; null while there is none. */
  getExternalFolder(): string | null;
  /** The folder that the phone's own file tools show as Downloads. */
  getDownloadsFolder(): string;
  /** Leaves a file to the system's download manager; ends with its address, or null when it was cancelled there. */
  download(file: DownloadedFile & { userAgent: string }): Promise<string | null>;
}

export const deviceStorage = requireOptionalNativeModule<DeviceStorage>('DeviceStorage');
