import { useEffect, useState } from 'react';
import { pictureRetries } from './pictureRetries';

/** Whether the picture of an address didn't come, until there is another or it may come after all. */
export function useFailedPicture(address: string | number | null | undefined) {
  const [failedAddress, setFailedAddress] = useState<typeof address>();
  // A recycled row shows another picture next, and perhaps this one again later.
  if (failedAddress && failedAddress !== address) setFailedAddress(undefined);

  useEffect(() => {
    if (failedAddress) return pictureRetries.add(() => setFailedAddress(undefined));
  }, [failedAddress]);

  return {
    hasFailed: !!address && address === failedAddress,
    reportFailure: () => setFailedAddress(address),
    retry: () => setFailedAddress(undefined),
  };
}
