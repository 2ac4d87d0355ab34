/*
 * Looks up a stored file's address after rendering, and gives none until it is there.
 */
import { useEffect, useState } from 'react';
import { toViewAddress } from './files.web';

export function useViewAddress(file: string | undefined): string | undefined {
  const [opened, setOpened] = useState<{ file: string; address: string }>();
  useEffect(() => {
    if (!file) return;
    toViewAddress(file).then(
      (address) => setOpened({ file, address }),
      (error) => console.warn('A stored picture is gone', error),
    );
  }, [file]);
  // The address is kept with its file, so after a change the picture before is not shown under the
  // new file.
  return opened?.file === file ? opened?.address : undefined;
}
