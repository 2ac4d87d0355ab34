import { File, Paths } from 'expo-file-system';
import { removeFile } from './files';
import { createRandomId } from './randomId';

/** A file that the person chose, as the picker describes it. */
export interface PickedFile {
  uri: string;
  name: string;
  type?: string;
  /** In bytes, where the picker knows it. */
  size?: number;
  /** In a browser, the file itself. */
  file?: Blob;
}

/** Copies it into the app's own room: the picker's address doesn't outlive the page. */
export async function bringHere(file: PickedFile): Promise<PickedFile> {
  const copy = new File(Paths.cache, createRandomId());
  try {
    await new File(file.uri).copy(copy);
  } catch (error) {
    await removeFile(copy.uri);
    throw error;
  }
  return { ...file, uri: copy.uri, size: copy.size };
}

/** The form's part for a picked file; its bytes are read once the call goes out. */
export const toUpload = ({ uri, type }: PickedFile) =>
  ({ type, bytes: () => new File(uri).bytes() }) as unknown as Blob;

/** Whether it can still be sent: the system empties the place where the picker has left it. */
export const isFileThere = ({ uri }: PickedFile) => new File(uri).exists;

/** For a file that was sent or dropped. The person's own stays where it was picked. */
export const removeCopy = ({ uri }: PickedFile) => void removeFile(uri);
