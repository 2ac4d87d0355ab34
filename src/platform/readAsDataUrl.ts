import { Asset } from 'expo-asset';

/** The content of a bundled file as an address, for a page that can't reach the app's files. */
export async function readAsDataUrl(file: number): Promise<string> {
  const asset = await Asset.fromModule(file).downloadAsync();
  const response = await fetch(asset.localUri ?? asset.uri);
  if (!response.ok) throw new Error(`No file at ${response.url}: ${response.status}`);
  const content = await response.blob();
  return new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(content);
  });
}
