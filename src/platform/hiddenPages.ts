/** A phone hides what is covered, and measures nothing of it. */
export const hideCoveredPages = () => {};
