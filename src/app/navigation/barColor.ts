import { useSyncExternalStore } from 'react';
import { createObservable } from '#/platform/createObservable';

const WHITE = '#FFFFFF';
const barColor = createObservable(WHITE);

/** The colour behind the system's bars, which have none of their own: they lie over the app. */
export const useBarColor = () => useSyncExternalStore(barColor.subscribe, barColor.get);

/** Gives the bars the colour of a page, until the returned function is called. */
export function paintBars(color: string): () => void {
  barColor.set(color);
  return () => barColor.set(WHITE);
}
