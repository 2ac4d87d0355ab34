// Real files, in the origin's private file system. The page stands for a phone with shared storage.

export const documentsFolder = 'file:///documents';
export const cacheFolder = 'file:///cache';
export const getExternalFolder = (): string | null => 'file:///external';

export async function getDiskSpace() {
  const { quota = 0, usage = 0 } = await navigator.storage.estimate();
  return { free: quota - usage, total: quota };
}

const namesOf = (address: string) => address.replace('file:///', '').split('/').filter(Boolean);

async function openFolder(names: string[], create = false): Promise<FileSystemDirectoryHandle> {
  let folder = await navigator.storage.getDirectory();
  for (const name of names) folder = await folder.getDirectoryHandle(name, { create });
  return folder;
}

/** The handle of a file, which is there already unless told to create it. */
export async function openFile(address: string, create = false): Promise<FileSystemFileHandle> {
  const names = namesOf(address);
  const folder = await openFolder(names.slice(0, -1));
  return folder.getFileHandle(names.at(-1) ?? '', { create });
}

export async function makeFolder(address: string): Promise<void> {
  await openFolder(namesOf(address), true);
}

export async function listFolder(address: string): Promise<string[]> {
  const folder = await openFolder(namesOf(address)).catch(() => null);
  return folder ? Array.fromAsync(folder.keys()) : [];
}

export const fileExists = (address: string): Promise<boolean> =>
  openFile(address).then(
    () => true,
    () => false,
  );

export async function getSize(address: string): Promise<number> {
  const file = await openFile(address).catch(() => null);
  if (file) return (await file.getFile()).size;
  const names = await listFolder(address);
  const sizes = await Promise.all(names.map((name) => getSize(`${address}/${name}`)));
  return sizes.reduce((sum, size) => sum + size, 0);
}

export async function getAge(address: string): Promise<number> {
  const file = await (await openFile(address)).getFile();
  return Date.now() - file.lastModified;
}

export async function removeFile(address: string): Promise<void> {
  const names = namesOf(address);
  const folder = await openFolder(names.slice(0, -1)).catch(() => null);
  await folder?.removeEntry(names.at(-1) ?? '', { recursive: true }).catch((error) => {
    if (error.name !== 'NotFoundError') throw error;
  });
}

export async function renameFile(address: string, name: string): Promise<void> {
  await removeFile(`${address.slice(0, address.lastIndexOf('/'))}/${name}`);
  const file = (await openFile(address)) as FileSystemFileHandle & {
    move(name: string): Promise<void>;
  };
  await file.move(name);
}

/** A page shows a stored file under an address of its own. */
export async function toViewAddress(address: string): Promise<string> {
  const file = await (await openFile(address)).getFile();
  // The type comes from the name, and a drawing is shown only under its own.
  const isDrawing = (await file.slice(0, 1).text()) === '<';
  return URL.createObjectURL(isDrawing ? file.slice(0, file.size, 'image/svg+xml') : file);
}
