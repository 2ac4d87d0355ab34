/** For a view whose buttons serve the text that is written: a press there leaves the cursor in it, as on a phone. */
export const keepFocus = {};
