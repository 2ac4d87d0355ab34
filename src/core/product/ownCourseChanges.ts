import type { HomeCardKey } from '#/core/records/HomeCardKey';

/** When the user last bought or studied a course, or changed a list, in this run of the app. */
const changes = new Map<number | HomeCardKey, number>();

/** What lists that hold the course say of the user's own part in it may no longer be true. */
export const noteOwnCourseChange = (productId: number) => changes.set(productId, Date.now());

/** One of the user's own lists has gained or lost a course. */
export const noteOwnListChange = (list: HomeCardKey) => changes.set(list, Date.now());

export const hasChangedSince = (subject: number | HomeCardKey, time: number) =>
  (changes.get(subject) ?? 0) > time;
