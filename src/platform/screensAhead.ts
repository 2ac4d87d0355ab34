/** A phone has all screens from the start. */
export async function fetchScreensAhead(): Promise<void> {}
