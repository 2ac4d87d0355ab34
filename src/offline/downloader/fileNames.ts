import { toEnglishNumbers } from '#/core/digits';
import { decodeOnce } from '#/core/http/path';

/**
 * A name for a file from the Downloads folder's point of view: without folders, hidden names and what
 * no name may hold. '' when nothing is left of it.
 */
export const toFileName = (name: string): string =>
  (toEnglishNumbers(name).split(/[/\\]/).pop() ?? '')
    .replace(/\p{Cc}/gu, '')
    .replace(/^[.\s]+/, '')
    .trim();

/** The name that an address ends with. */
export function getFileNameOf(address: string): string {
  const name =
    address
      .replace(/[?#].*/s, '')
      .split('/')
      .pop() ?? '';
  return toFileName(decodeOnce(name));
}

const MIME_TYPES = new Map(
  Object.entries({
    jpg: 'image/jpeg',
    jpeg: 'image/jpeg',
    png: 'image/png',
    webp: 'image/webp',
    gif: 'image/gif',
    pdf: 'application/pdf',
    mp4: 'video/mp4',
    zip: 'application/zip',
    rar: 'application/x-rar-compressed',
  }),
);

export const getMimeType = (fileName: string): string =>
  MIME_TYPES.get(fileName.split('.').pop()?.toLowerCase() ?? '') ?? 'application/octet-stream';
