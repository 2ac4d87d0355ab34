/*
 * Downloads a file under a cleaned name and tells the user how it went. The steps build on each
 * other: permission first, then the address, the name from it, and the type from the name's
 * extension unless `mime` is given.
 */
import { toEnglishNumbers } from '#/core/digits';
import { showErrorMessage, showSuccessMessage } from '#/core/messages';
import { useAction } from '#/core/requests/useAction';
import { saveToDownloads } from '#/platform/downloadsFolder';
import { allowDownloads } from '#/platform/storagePermissions';
import { t } from '#/texts/t';
import { getFileNameOf, getMimeType, toFileName } from './fileNames';

interface DownloaderOptions {
  /** Takes the place of the name in the address. */
  fileName?: string;
  mime?: string;
  description?: string;
}

/** Saves a file to the phone's Downloads folder, where it is no longer the app's. */
export function useDownloader(url: string | undefined, options: DownloaderOptions = {}) {
  const { run: handleDownload, isRunning: downloading } = useAction(download);

  async function download() {
    if (!url) return;
    if (!(await allowDownloads())) return showErrorMessage(t('errors.accessPermissions'));
    const address = toEnglishNumbers(url.trim());
    // A given name is cleaned too. If nothing is left of it, as with '..', the download ends with
    // an error and doesn't turn to the address for a name.
    const fileName = options.fileName ? toFileName(options.fileName) : getFileNameOf(address);
    if (!fileName) return showErrorMessage(t('errors.unexpectedError'));
    const isSaved = await saveToDownloads({
      url: address,
      fileName,
      mimeType: options.mime ?? getMimeType(fileName),
      description: options.description ?? t('freeCourse.filesWith'),
    });
    // When `isSaved` is false, nothing is said from here.
    if (isSaved) showSuccessMessage(t('freeCourse.goToDownloads'));
  }

  return { downloading, handleDownload };
}
