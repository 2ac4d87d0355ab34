import Share from 'react-native-share';

export interface SharedFile {
  /** Its address on the phone. */
  address: string;
  mimeType: string;
  title: string;
  /** Goes along, where the chosen app takes a text with a file. */
  message: string;
}

/** Opens the system's share sheet, and waits until it is closed. */
export async function shareFile({ address, mimeType, ...texts }: SharedFile): Promise<void> {
  await Share.open({ ...texts, url: address, type: mimeType, failOnCancel: false });
}
