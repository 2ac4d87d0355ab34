import { toFileName } from '#/offline/downloader/fileNames';

/**
 * The name under which a file of the course is kept: what follows the last slash of its address, with
 * the query. '' when that names no file.
 */
export function getSavedName(address = ''): string {
  const name = address.slice(address.lastIndexOf('/') + 1);
  return name.includes('\\') ? '' : toFileName(name);
}
