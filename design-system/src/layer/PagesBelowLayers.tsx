import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { openLayers } from './openLayers';
import { PagesFrame } from './PagesFrame';
import { useKeptFocus } from './useKeptFocus';

/** Keeps keys and screen readers from the pages while a sheet or a modal lies over them. */
export function PagesBelowLayers({ children }: PropsWithChildren) {
  const isCovered = useSyncExternalStore(openLayers.watch, () => openLayers.get().length > 0);
  return <PagesFrame {...useKeptFocus(!isCovered)}>{children}</PagesFrame>;
}
