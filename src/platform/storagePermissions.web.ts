/** A browser's page has storage of its own. */
export const allowSharedStorage = async (): Promise<boolean> => true;
export const allowDownloads = allowSharedStorage;
