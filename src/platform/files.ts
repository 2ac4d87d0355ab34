import { Directory, File, Paths } from 'expo-file-system';
import { deviceStorage } from './deviceStorage';

// Files and folders are named by their address: "file:///…", without a slash at the end.

const withoutSlash = (address: string) => address.replace(/\/$/, '');

/** The app's private folders. The external one lies on shared storage; not every phone has it. */
export const documentsFolder = withoutSlash(Paths.document.uri);
/** The system empties it when the phone is full. */
export const cacheFolder = withoutSlash(Paths.cache.uri);
export const getExternalFolder = (): string | null => deviceStorage?.getExternalFolder() ?? null;

/** In bytes. */
export const getDiskSpace = async () => ({
  free: Paths.availableDiskSpace,
  total: Paths.totalDiskSpace,
});

function splitAddress(address: string): [folder: string, name: string] {
  const end = address.lastIndexOf('/');
  return [address.slice(0, end), address.slice(end + 1)];
}

/** Makes a folder and those around it, unless they are there. */
export async function makeFolder(address: string): Promise<void> {
  // In one go: downloads of a course that begin together all want its folder.
  const make = (folder: string) => {
    if (new Directory(folder).exists) return;
    const [parent, name] = splitAddress(folder);
    make(parent);
    // On shared storage, the module allows nothing but what is asked of a folder that exists.
    new Directory(parent).createDirectory(name);
  };
  make(address);
}

/** The names in a folder; none when it is missing. */
export async function listFolder(address: string): Promise<string[]> {
  const folder = new Directory(address);
  return folder.exists ? folder.list().map(({ name }) => name) : [];
}

export const fileExists = async (address: string): Promise<boolean> => new File(address).exists;

/** The bytes of a file, or of all files in a folder; 0 when it is missing. */
export async function getSize(address: string): Promise<number> {
  const folder = new Directory(address);
  return (folder.exists ? folder.size : new File(address).size) ?? 0;
}

/** The time since something was written to a file, in milliseconds. */
export const getAge = async (address: string): Promise<number> =>
  Date.now() - (new File(address).lastModified ?? 0);

/** Removes a file, or a folder with all that it holds; a missing one is no failure. */
export async function removeFile(address: string): Promise<void> {
  const folder = new Directory(address);
  // One file after the other: the system removes them while the app waits, and a course holds many.
  for (const name of await listFolder(address)) {
    await removeFile(`${address}/${name}`);
    await new Promise((resolve) => setTimeout(resolve));
  }
  const file = folder.exists ? folder : new File(address);
  if (file.exists) file.delete();
}

/** Makes an empty file, unless one is there: on shared storage, the module writes to no other. */
export function makeFile(folder: string, name: string): File {
  const file = new File(`${folder}/${encodeURIComponent(name)}`);
  return file.exists ? file : new Directory(folder).createFile(name, null);
}

/** Gives a file another name in its folder, in place of the one that had it. */
export async function renameFile(address: string, name: string): Promise<void> {
  const [folder] = splitAddress(address);
  // The module's own `rename` copies below Android 8, where a full phone has no room for that.
  await new File(address).move(makeFile(folder, name), { overwrite: true });
}
