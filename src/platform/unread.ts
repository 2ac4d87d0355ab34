let isUnread = false;

/** Something that is stored can't be read in this run. */
export function noteUnread(error: unknown) {
  console.warn('Something that is stored can’t be read now', error);
  isUnread = true;
}

/** Whether that happened. What can't be read isn't gone: nothing may be cleared away for it. */
export const isSomethingUnread = () => isUnread;
