import { useEffect, useState, useSyncExternalStore } from 'react';
import { createObservable } from '#/platform/createObservable';

const newest = createObservable<object | null>(null);

/**
 * Android may end the app's page and make it anew while the code lives on, and begins the new one first. The
 * former gives way at once: what it cleans up later would undo what the new one has set up.
 */
export function useIsNewestPage(): boolean {
  const [page] = useState({});
  useEffect(() => newest.set(page), [page]);
  return useSyncExternalStore(newest.subscribe, newest.get) === page;
}
