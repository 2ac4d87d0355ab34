import type { Course } from '#/core/records/Course';
import { createObservable, type Observable } from '#/platform/createObservable';
import { makeFolder } from '#/platform/files';
import { getProductDir, waitForCleaning } from '../files/folders';
import { getFileExtension } from '../files/getFileExtension';
import { saveFile } from '../files/saveFile';
import type { LessonQuality, OfflineSettings } from '../records/OfflineSettings';

/** A lesson that someone wants on the device. */
export interface DownloadTask {
  productId: string;
  lessonId: number;
  /** The lesson's name, for whoever asks what failed. */
  title: string;
  /** What is stored with the first lesson of a course. */
  product: Course;
  quality: LessonQuality;
  url: string;
}

export interface LessonDownload {
  /** The share that has arrived, from 0 to 1. */
  progress: Observable<number>;
  /** The address of the whole file. */
  file: Promise<string>;
  /** Makes it fail. */
  cancel(): void;
}

/** A row that shows the progress is drawn again for each of these. */
const STEPS = 50;

export function downloadLesson(
  { productId, lessonId, quality, url }: DownloadTask,
  storage: OfflineSettings['storage'],
  mayLoad: () => boolean,
): LessonDownload {
  const canceler = new AbortController();
  const progress = createObservable(0);
  const start = async () => {
    await waitForCleaning();
    const folder = getProductDir(productId, storage);
    await makeFolder(folder);
    return saveFile(url, folder, `${lessonId}.${getFileExtension(url, 'mp4')}`, {
      signal: canceler.signal,
      edition: quality,
      mayLoad,
      onProgress: (share) => progress.set(Math.floor(share * STEPS) / STEPS),
    });
  };
  return { progress, file: start(), cancel: () => canceler.abort() };
}
