/** Makes the second child of a scroll view stay at its top, moved by the native scroll event. */
export const stickyScrollView = { stickyHeaderIndices: [1] };
export const stickyStyle = {};
