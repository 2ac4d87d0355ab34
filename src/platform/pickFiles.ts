import { getDocumentAsync } from 'expo-document-picker';
import { bringHere } from './pickedFile';

/** Lets the person choose files of the given types; none when they choose nothing, or there is no picker. */
export async function pickFiles(types: string[]) {
  const { assets } = await getDocumentAsync({
    type: types,
    multiple: true,
    base64: false,
    // It would copy while the app stands still, and a file may have to come out of a cloud.
    copyToCacheDirectory: false,
  }).catch(() => ({ assets: null }));
  /** The names of those that are lost. */
  const unreadable: string[] = [];
  const files = await Promise.all(
    (assets ?? []).map(({ uri, name, mimeType: type, size, file }) =>
      bringHere({ uri, name, type, size, file }).catch(() => void unreadable.push(name)),
    ),
  );
  return { files: files.filter((file) => !!file), unreadable };
}
