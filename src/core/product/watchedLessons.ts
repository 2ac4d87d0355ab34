import { courseApi } from '#/core/api/courseApi';
import { HttpError, wasCarriedOut } from '#/core/http/HttpError';
import type { Course } from '#/core/records/Course';
import type { LessonStep } from '#/core/records/CourseStep';
import { isFinalRefusal } from '#/core/requests/isFinalRefusal';
import { storage } from '#/core/storage';
import { getJson, setJson } from '#/core/storedJson';
import { createObservable } from '#/platform/createObservable';
import { openStore } from '#/platform/keyValueStore';
import { lessonsOf } from './lessonsOf';
import { noteOwnCourseChange } from './ownCourseChanges';

/** Where somebody stands in a lesson, in seconds, as the platform is told. */
export type WatchTime = Parameters<typeof courseApi.updateWatchTime>[0];

interface Watched extends WatchTime {
  /** Else the platform is owed this report. */
  isTold?: boolean;
}

/**
 * How far people watched their lessons on this device: a small record for each. A copy of a course has
 * the platform's word from when it was sent, which may be long ago; the farther place counts.
 */
const store = openStore('sorv-lesson-ends');
const version = createObservable(0);
const tellChange = () => version.set(version.get() + 1);

const onTheirWay = new Map<string, () => void>();
/** Of these, a copy of the course from before may still come. */
const toldInThisRun = new Set<string>();

const prefixOfPerson = () => `${storage.getToken()?.[1]} `;
const keyOf = (productId: number | string, lessonId: number | string) =>
  `${prefixOfPerson()}${productId} ${lessonId}`;
const read = (key: string) => getJson<Watched>(store, key);

export const toWatchPercent = ({ time, duration }: Pick<WatchTime, 'time' | 'duration'>) =>
  duration > 0 ? Math.min(100, Math.max(0, Math.round((time / duration) * 100))) : 0;

/** Tells whenever a lesson was watched further. */
export const subscribeToWatched = version.subscribe;

export const getWatchPercent = (productId: number, { id, watch_percent = 0 }: LessonStep) => {
  const watched = read(keyOf(productId, id));
  return watched ? Math.max(watch_percent, toWatchPercent(watched)) : watch_percent;
};

/** Keeps where a lesson stands, and tells the platform now or when that can be reached. */
export async function reportWatchTime(report: WatchTime): Promise<void> {
  const key = keyOf(report.product_id, report.lesson_id);
  keep(key, report);
  // The newer report of a lesson says all that the older one does.
  onTheirWay.get(key)?.();
  await send(key, report);
}

/** Sends what the signed-in person's lessons still owe the platform. */
export async function reportMissedWatchTimes(): Promise<void> {
  const prefix = prefixOfPerson();
  const keys = store.getKeys().filter((key) => key.startsWith(prefix) && !onTheirWay.has(key));
  await Promise.all(
    keys.map(async (key) => {
      const watched = read(key);
      if (watched && !watched.isTold) await send(key, watched);
    }),
  );
}

/** Leaves it to a copy that the platform has just sent to say what it was told in earlier runs. */
export function trustCourse(course: Course) {
  const known = lessonsOf(course)
    .map(({ id }) => keyOf(course.product.id, id))
    .filter((key) => !toldInThisRun.has(key) && read(key)?.isTold);
  for (const key of known) store.remove(key);
  if (known.length > 0) tellChange();
}

async function send(key: string, report: WatchTime) {
  const { fetchInBackground, cancel } = courseApi.updateWatchTime(report);
  onTheirWay.set(key, cancel);
  try {
    await fetchInBackground();
    noteOwnCourseChange(Number(report.product_id));
  } catch (failure) {
    const isOver =
      wasCarriedOut(failure) || (failure instanceof HttpError && isFinalRefusal(failure));
    // All else is sent the next time.
    if (!isOver) return;
  } finally {
    if (onTheirWay.get(key) === cancel) onTheirWay.delete(key);
  }
  toldInThisRun.add(key);
  keep(key, { ...report, isTold: true });
}

/** A place before the farthest one changes nothing. */
function keep(key: string, watched: Watched) {
  const known = read(key);
  if (known && toWatchPercent(watched) < toWatchPercent(known)) return;
  setJson(store, key, watched);
  tellChange();
}
