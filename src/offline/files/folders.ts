import {
  documentsFolder,
  fileExists,
  getAge,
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

/** Whether a file was removed by somebody else, as by an app that clears phones. A storage may be away for a while. */
export const isLost = async (file: string): Promise<boolean> =>
  getBaseFolders().some((base) => file.startsWith(base)) && !(await fileExists(file));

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

/** Half a lesson waits that long for somebody who wants the rest. */
const PART_KEPT_MS = 3 * 24 * 60 * 60 * 1000;

/**
 * Removes what no record names: the files of the person before, and what an app that was closed in the
 * middle of a download left long ago. Half a lesson of a course without a record may be somebody else's:
 * it stays only with `arePartsOwn`.
 */
export function removeStrayFiles(lessonIds: LessonIds, arePartsOwn: boolean) {
  const clean = async () => {
    for (const base of getBaseFolders()) {
      const folder = getLessonsFolder(base);
      for (const productId of await listFolder(folder)) {
        const ids = lessonIds[productId];
        const path = `${folder}/${productId}`;
        if (ids || arePartsOwn) await removeStrays(path, ids ? [COVER, ...ids] : []);
        else await removeFile(path);
      }
    }
  };
  cleaning = cleaning.then(clean).catch((error) => console.warn('Stray files stay', error));
}

async function removeStrays(folder: string, known: string[]) {
  for (const name of await listFolder(folder)) {
    const file = `${folder}/${name}`;
    const isKnown = known.includes(idOf(name));
    const isStray = isUnfinished(name) ? isKnown || (await getAge(file)) > PART_KEPT_MS : !isKnown;
    if (isStray) await removeFile(file);
  }
  if ((await listFolder(folder)).length === 0) await removeFile(folder);
}

/** Removes a course's files, except for those of lessons that are still wanted. */
export async function clearCourse(productId: string, wantedIds: number[]) {
  for (const base of getBaseFolders()) {
    const folder = inFolder(base, productId);
    for (const name of await listFolder(folder)) {
      if (!wantedIds.includes(Number(idOf(name)))) await removeFile(`${folder}/${name}`);
    }
  }
}

const idOf = (fileName: string) => fileName.replace(/\..*/, '');
