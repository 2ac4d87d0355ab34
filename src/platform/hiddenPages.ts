/** A phone measures nothing of a page that is covered. */
export const leaveHiddenPagesUnmeasured = () => {};
