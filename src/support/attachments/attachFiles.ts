import type { PickedFile } from '#/platform/pickedFile';
import { pickFiles } from '#/platform/pickFiles';

/** Of all files together, in bytes. */
const LIMIT = 4_000_000;

/** The chosen files with the new ones; none at all when they are too large together. */
export function joinFiles(chosen: PickedFile[], added: PickedFile[]): PickedFile[] {
  const files = [...chosen, ...added];
  return files.reduce((sum, { size = 0 }) => sum + size, 0) > LIMIT ? [] : files;
}

/** Lets pictures and PDF files be added. A picker that fails adds nothing. */
export async function attachFiles(chosen: PickedFile[]): Promise<PickedFile[]> {
  const added = await pickFiles(['image/*', 'application/pdf']).catch(() => []);
  return joinFiles(chosen, added);
}

export const isPdf = ({ type }: PickedFile) => type === 'application/pdf';
