import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';
import { type PickedFile, removeCopy } from '#/platform/pickedFile';
import { pickFiles } from '#/platform/pickFiles';
import { t } from '#/texts/t';

/** Of all files together, in bytes. */
const LIMIT = 4_000_000;

/** The chosen files with the new ones; none at all when they are too large together. */
export function joinFiles(chosen: PickedFile[], added: PickedFile[]): PickedFile[] {
  const files = [...chosen, ...added];
  return files.reduce((sum, { size = 0 }) => sum + size, 0) > LIMIT ? [] : files;
}

/** Lets pictures and PDF files be added. One that can't be read keeps no other out. */
export function useAttachments(files: PickedFile[], onChange: (files: PickedFile[]) => void) {
  // Some may be taken out while others come.
  const add = useLatestCallback((added: PickedFile[]) => {
    const joined = joinFiles(files, added);
    if (joined.length === 0) added.forEach(removeCopy);
    onChange(joined);
  });
  const { run: attach, isRunning: isAttaching } = useAction(async () => {
    const picked = await pickFiles(['image/*', 'application/pdf']);
    add(picked.files);
    const name = picked.unreadable.join('»، «');
    if (name) throw new Error(t('errors.unreadableFile', { name }));
  });
  return { attach, isAttaching };
}

export const isPdf = ({ type }: PickedFile) => type === 'application/pdf';
