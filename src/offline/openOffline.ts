import { showErrorMessage } from '#/core/messages';
import { lessonsOf } from '#/core/product/lessonsOf';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { makeFolder, removeFile } from '#/platform/files';
import { getNetworkState } from '#/platform/network';
import { t } from '#/texts/t';
import {
  COVER,
  clearCourse,
  getProductDir,
  holdCleaning,
  isLost,
  removeStrayFiles,
} from './files/folders';
import { getFileExtension } from './files/getFileExtension';
import { saveFile } from './files/saveFile';
import { DownloadQueue } from './queue/DownloadQueue';
import type { DownloadTask } from './queue/downloadLesson';
import { downloadLesson } from './queue/downloadLesson';
import { outlastSilence } from './queue/outlastSilence';
import { CacheDB } from './records/CacheDB';
import { chooseFile } from './records/lessonLinks';
import type { OfflineSettings } from './records/OfflineSettings';

export type Offline = ReturnType<typeof openOffline>;

/** One person's downloads: their records, and what is still on its way. Nobody who is signed in has none. */
export function openOffline(userId: number | null) {
  const db = new CacheDB(userId ?? 0);
  const mayLoad = () => {
    const { connected, isMobileData } = getNetworkState();
    return connected && !(isMobileData && db.getSettings().wifiOnly);
  };
  const downloads = new DownloadQueue({
    mayLoad,
    outlastSilence,
    start: (task) => downloadLesson(task, db.getSettings().storage, mayLoad),
    onCompleted: recordLesson,
    onFailed: ({ title }) => showErrorMessage(t('offlineMode.downloadFailed', { title })),
    onFull: () => showErrorMessage(t('offlineMode.phoneIsFull')),
  });

  /** Ends with the person's stay. */
  const stay = new AbortController();
  const endStay = () => {
    stay.abort();
    holdCleaning(downloads.empty());
  };

  async function recordLesson(
    { productId, lessonId, product, quality }: DownloadTask,
    uri: string,
  ) {
    const record = db.getProduct(productId);
    try {
      db.setProduct(productId, {
        product,
        ...record,
        lessons: { ...record?.lessons, [lessonId]: { src: { uri, quality } } },
      });
    } catch (error) {
      // A full phone needs the room, and without a record nothing plays the file.
      await removeFile(uri);
      throw error;
    }
  }

  async function removeLesson(productId: string, lessonId: number) {
    const record = db.getProduct(productId);
    const lesson = record?.lessons[lessonId];
    if (!record || !lesson) return;
    const { [lessonId]: _, ...lessons } = record.lessons;
    if (Object.keys(lessons).length > 0) db.setProduct(productId, { ...record, lessons });
    else db.removeProduct(productId);
    await removeFile(lesson.src.uri);
    if (record.cover && !db.getProduct(productId)) await removeFile(record.cover.uri);
  }

  return {
    userId,
    db,
    files: downloads.files,

    /**
     * Begins the work in the background; the result ends all downloads. Lessons are whose their records say, and
     * stay until somebody else signs in: their owner may only have been signed out, or the sign-in been lost.
     */
    start() {
      const hasOthers = db.hasOtherUsersProducts();
      if (userId !== null || !hasOthers) {
        db.clearOtherUsersProducts();
        removeStrayFiles(db.getLessonIds(), userId !== null && !hasOthers);
      }
      const stopWatching = downloads.watchNetwork();
      return () => {
        stopWatching();
        endStay();
      };
    },

    /** For a sign-out that somebody asked for: it leaves nothing on the device. */
    removeAll() {
      endStay();
      new CacheDB(0).clearOtherUsersProducts();
      removeStrayFiles({}, false);
    },

    /** Queues a lesson, unless it is there or has no file. */
    addToDownloadQueue(course: Course, lesson: LessonStep) {
      const productId = String(course.product.id);
      const record = db.getProduct(productId);
      const file = chooseFile(lesson, db.getSettings().quality);
      if (userId === null || !file || record?.lessons[lesson.id]) return;
      downloads.add({
        productId,
        lessonId: lesson.id,
        title: lesson.name || lesson.online_title || '',
        // The page may have the copy whose lessons point at files.
        product: record?.product ?? course,
        ...file,
      });
    },

    cancelDownloadQueue: (lessonId: number) => downloads.cancel(lessonId),

    /** Forgets a course's downloads and removes their files. What is still on its way goes on. */
    async removeCourse(productId: string) {
      const record = db.getProduct(productId);
      db.removeProduct(productId);
      if (!record) return;
      const { queue, active } = downloads.files.get();
      const wantedIds = [...queue, ...active].map(({ lessonId }) => lessonId);
      await clearCourse(productId, wantedIds);
    },

    removeLesson,

    /** Lessons without a file come from the platform again. */
    async forgetLostLessons(productId: string) {
      const { lessons = {} } = db.getProduct(productId) ?? {};
      for (const [lessonId, { src }] of Object.entries(lessons)) {
        if (await isLost(src.uri)) await removeLesson(productId, Number(lessonId));
      }
    },

    /** Keeps the cover of a downloaded course, which then shows without a connection, too. */
    async cacheAsset(productId: string, url: string) {
      const folder = getProductDir(productId, db.getSettings().storage);
      await makeFolder(folder);
      const name = `${COVER}.${getFileExtension(url, 'png')}`;
      const uri = await saveFile(url, folder, name, { signal: stay.signal });
      const record = db.getProduct(productId);
      if (record) db.setProduct(productId, { ...record, cover: { uri, url } });
      else await removeFile(uri);
    },

    /**
     * Puts a fresh copy in the place of a downloaded course's. The files of lessons that are gone from it
     * go, too: no page would list them. One without any lesson is a mishap, and changes nothing.
     */
    async updateProduct(course: Course) {
      const productId = String(course.product.id);
      const record = db.getProduct(productId);
      const lessonIds = lessonsOf(course).map(({ id }) => String(id));
      if (!record || record.product === course || lessonIds.length === 0) return;
      db.setProduct(productId, { ...record, product: course });
      for (const lessonId of Object.keys(record.lessons)) {
        if (!lessonIds.includes(lessonId)) await removeLesson(productId, Number(lessonId));
      }
    },

    changeSettings(changes: Partial<OfflineSettings>) {
      db.setSettings({ ...db.getSettings(), ...changes });
      // Lessons that waited for Wi-Fi may no longer have to.
      downloads.startNext();
    },
  };
}
