/** Runs a function right after the work that goes on now, before any timer. */
export const postpone = (run: () => void): void => queueMicrotask(run);
