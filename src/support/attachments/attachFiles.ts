import type { PickedFile } from '#/platform/pickedFile';
import { pickFiles } from '#/platform/pickFiles';

/** Of all files together, in bytes. */
const LIMIT = 4_000_000;

/** The chosen files with the new ones; none at all when they are too large together. */
export function joinFiles(chosen: PickedFile[], added: PickedFile[]): PickedFile[] {
  const files = [...chosen, ...added];
  return files.reduce((sum, { size = 0 }) => sum + size, 0) > LIMIT ? [] : files;
}

/** Lets pictures and PDF files be added. */
export const attachFiles = async (chosen: PickedFile[]): Promise<PickedFile[]> =>
  joinFiles(chosen, await pickFiles(['image/*', 'application/pdf']));

export const isPdf = ({ type }: PickedFile) => type === 'application/pdf';
