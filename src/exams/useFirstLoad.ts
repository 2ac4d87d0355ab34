import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { useAction } from '#/core/requests/useAction';
import { useLatestCallback } from '#/core/useLatestCallback';

/** Loads what a page shows when it comes into view, unless `isLoaded` says that it is there. */
export function useFirstLoad(load: () => Promise<void>, isLoaded: boolean) {
  const { run, isRunning } = useAction(load);
  const [isBegun, setIsBegun] = useState(false);

  const loadMissing = useLatestCallback(() => {
    if (isLoaded) return;
    setIsBegun(true);
    run();
  });
  useFocusEffect(useCallback(() => loadMissing(), [loadMissing]));

  return { isLoading: isRunning || !isBegun, loadMissing };
}
