/** When the user last bought or studied a course in this run of the app, by its id. */
const changes = new Map<number, number>();

/** What lists that hold the course say of the user's own part in it may no longer be true. */
export const noteOwnCourseChange = (productId: number) => changes.set(productId, Date.now());

export const hasChangedSince = (productId: number, time: number) =>
  (changes.get(productId) ?? 0) > time;
