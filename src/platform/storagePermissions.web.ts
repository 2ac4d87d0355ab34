/** A browser's page has storage of its own. */
export const checkStoragePermissions = async (): Promise<boolean> => true;
export const requestStoragePermissions = async (): Promise<boolean> => true;
export const allowDownloads = async (): Promise<boolean> => true;
