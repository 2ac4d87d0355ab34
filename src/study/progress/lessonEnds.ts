import { courseApi } from '#/core/api/courseApi';
import { HttpError } from '#/core/http/HttpError';
import { noteOwnCourseChange } from '#/core/product/ownCourseChanges';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { storage } from '#/core/storage';
import { getJson, setJson } from '#/core/storedJson';
import { openStore } from '#/platform/keyValueStore';

export type WatchTime = Parameters<typeof courseApi.updateWatchTime>[0];

/**
 * The reports of lessons that were watched to their end, until the platform has heard of it. No later
 * report would make up for one that is lost.
 */
const store = openStore('sorv-lesson-ends');
/** Also those that were reported in this run: a copy of the course from before may still come. */
const ended = new Set(store.getKeys());
const onTheirWay = new Set<string>();

const prefixOfPerson = () => `${storage.getToken()?.[1]} `;
const keyOf = (productId: number | string, lessonId: number | string) =>
  `${prefixOfPerson()}${productId} ${lessonId}`;

export const hasEnded = (productId: number, lessonId: number) =>
  ended.has(keyOf(productId, lessonId));

export function keepLessonEnd(report: WatchTime) {
  const key = keyOf(report.product_id, report.lesson_id);
  ended.add(key);
  setJson(store, key, report);
}

/** Sends what the signed-in person's lessons still owe the platform. */
export async function reportLessonEnds(): Promise<void> {
  const prefix = prefixOfPerson();
  const keys = store.getKeys().filter((key) => key.startsWith(prefix) && !onTheirWay.has(key));
  await Promise.all(keys.map(reportLessonEnd));
}

async function reportLessonEnd(key: string) {
  const report = getJson<WatchTime>(store, key);
  onTheirWay.add(key);
  try {
    if (report) {
      await courseApi.updateWatchTime(report).fetchInBackground();
      noteOwnCourseChange(Number(report.product_id));
    }
    store.remove(key);
  } catch (failure) {
    // All else is sent the next time.
    if (failure instanceof HttpError && isFinalRefusal(failure)) store.remove(key);
  } finally {
    onTheirWay.delete(key);
  }
}
