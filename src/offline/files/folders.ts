import {
  documentsFolder,
  getExternalFolder,
  getSize,
  listFolder,
  removeFile,
} from '#/platform/files';
import type { LessonIds } from '../records/CacheDB';
import type { OfflineSettings } from '../records/OfflineSettings';
import { isUnfinished } from './saveFile';

/** In a course's folder, each lesson's file is named after its id, and the cover so. */
export const COVER = 'cover';

/** Files may lie in either, whatever the settings are now. */
const getBaseFolders = () =>
  [documentsFolder, getExternalFolder()].filter((folder) => folder !== null);

export const getLessonsFolder = (base: string) => `${base}/products`;

/** Where a course's new files go. */
export function getProductDir(productId: string, storage: OfflineSettings['storage']): string {
  const base = (storage === 'sd' && getExternalFolder()) || documentsFolder;
  return inFolder(base, productId);
}

/** An empty or a crooked id would name the folder of all courses, or one outside of it. */
function inFolder(base: string, productId: string): string {
  if (!/^\d+$/.test(productId)) throw new Error(`No course has the id "${productId}".`);
  return `${getLessonsFolder(base)}/${productId}`;
}

/** The bytes that a course takes on the device. */
export async function getProductDirSize(productId: string): Promise<number> {
  const sizes = await Promise.all(
    getBaseFolders().map((base) => getSize(inFolder(base, productId))),
  );
  return sizes.reduce((sum, size) => sum + size, 0);
}

let cleaning: Promise<unknown> = Promise.resolve();
/** New downloads wait for it, so that nothing is removed beneath them. */
export const waitForCleaning = () => cleaning;
/** It waits in turn for what is about to end. */
export function holdCleaning(work: Promise<unknown>) {
  cleaning = Promise.allSettled([cleaning, work]);
}

/**
 * Removes what no record names: the files of the person before, and of an app that was closed in the
 * middle of a download.
 */
export function removeStrayFiles(lessonIds: LessonIds) {
  const clean = async () => {
    for (const base of getBaseFolders()) {
      const folder = getLessonsFolder(base);
      for (const productId of await listFolder(folder)) {
        await removeStrays(`${folder}/${productId}`, lessonIds[productId]);
      }
    }
  };
  cleaning = cleaning.then(clean).catch((error) => console.warn('Stray files stay', error));
}

async function removeStrays(folder: string, lessonIds: string[] | undefined) {
  if (!lessonIds) return removeFile(folder);
  const isKnown = (name: string) =>
    !isUnfinished(name) && [COVER, ...lessonIds].includes(name.replace(/\..*/, ''));
  for (const name of await listFolder(folder)) {
    if (!isKnown(name)) await removeFile(`${folder}/${name}`);
  }
}
