import { getDocumentAsync } from 'expo-document-picker';
import { t } from '#/texts/t';
import { bringHere, type PickedFile } from './pickedFile';

/** Lets the person choose files of the given types; none when they choose nothing, or there is no picker. */
export async function pickFiles(types: string[]): Promise<PickedFile[]> {
  const { assets } = await getDocumentAsync({
    type: types,
    multiple: true,
    base64: false,
    // It would copy while the app stands still, and a file may have to come out of a cloud.
    copyToCacheDirectory: false,
  }).catch(() => ({ assets: null }));
  return Promise.all(
    (assets ?? []).map(async ({ uri, name, mimeType: type, size, file }) => {
      try {
        return await bringHere({ uri, name, type, size, file });
      } catch (cause) {
        throw new Error(t('errors.unreadableFile', { name }), { cause });
      }
    }),
  );
}
