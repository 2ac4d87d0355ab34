/*
 * Keeps the state behind one group of files: whether it is unfolded, whether its file is in the
 * downloads, and the running download. The name from getSavedName ties these together, since the
 * downloader and the look into the downloads both go by it. Toggling needs a played video; until
 * then the context is told to ask for watching.
 */
import { use, useEffect, useState } from 'react';
import { useAuth } from '#/core/auth/useAuth';
import { showInfoMessage } from '#/core/messages';
import type { DownloadLink } from '#/core/records/Product';
import { getFileNameOf, getMimeType } from '#/offline/downloader/fileNames';
import { useDownloader } from '#/offline/downloader/useDownloader';
import { isInDownloads, openDownloads } from '#/platform/downloadsFolder';
import { t } from '#/texts/t';
import { FreeCourseContext } from '../FreeCourseContext';
import { getSavedName } from './getSavedName';

export function useFileBox(downloadItem?: DownloadLink) {
  const { isLoggedIn } = useAuth();
  const { videoPlayed, askToWatch } = use(FreeCourseContext);
  const [isOpen, setIsOpen] = useState(false);
  /** From an earlier visit. */
  const [fileExists, setFileExists] = useState(false);
  const fileName = getSavedName(downloadItem?.url);
  // An empty fileName is passed on in place of the url, so an address that names no file isn't
  // downloaded.
  const { downloading, handleDownload } = useDownloader(fileName && downloadItem?.url, {
    fileName,
    // A query at the end of the name would hide what kind of file it is.
    mime: getMimeType(getFileNameOf(downloadItem?.url ?? '')),
  });

  useEffect(() => {
    if (fileName) isInDownloads(fileName).then(setFileExists, console.warn);
  }, [fileName]);

  return {
    isLoggedIn,
    isOpen: isOpen && isLoggedIn,
    toggle() {
      if (videoPlayed) setIsOpen(!isOpen);
      else askToWatch('files');
    },
    fileExists,
    downloading,
    handleDownload,
    // Opens the downloads, not the file itself; on failure a message takes its place.
    handleOpenFile: () =>
      openDownloads().catch(() => showInfoMessage(t('freeCourse.goToDownloads'))),
  };
}
