import { getDocumentAsync } from 'expo-document-picker';
import type { PickedFile } from './pickedFile';

/** Lets the person choose files of the given types; none when they choose nothing. */
export async function pickFiles(types: string[]): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({ type: types, multiple: true, base64: false });
  return (assets ?? []).map(({ uri, name, mimeType: type, size, file }) => ({
    uri,
    name,
    type,
    size,
    file,
  }));
}
