/*
 * Turns the three optional links of a product into a list with titles and icons, in a fixed order.
 */
import type { IconName } from 'design-system';
import type { DownloadLink, Product } from '#/core/records/Product';
import { t } from '#/texts/t';

export interface AttachedFile {
  url: string;
  size?: string;
  title: string;
  icon: IconName;
}

/** The files of a course that can be downloaded. */
export function getAttachedFiles({ download_links = {} }: Pick<Product, 'download_links'>) {
  // A product without links gives three undefined values here, and so an empty list.
  const { note_download, file_download, tools_download } = download_links;
  const files: [DownloadLink | undefined, string, IconName][] = [
    [note_download, t('access.slides'), 'Documentpdf'],
    [file_download, t('access.projects'), 'Foldercode'],
    [tools_download, t('access.tools'), 'FolderFilezip1'],
  ];
  // flatMap drops and converts in one pass: a link that is missing or has no url becomes an empty
  // array and leaves no trace.
  return files.flatMap(([link, title, icon]): AttachedFile[] =>
    link?.url ? [{ url: link.url, size: link.size, title, icon }] : [],
  );
}
