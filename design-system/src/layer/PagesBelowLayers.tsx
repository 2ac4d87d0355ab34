import { type PropsWithChildren, useSyncExternalStore } from 'react';
import { openLayers } from './openLayers';
import { PagesFrame } from './PagesFrame';

/** Keeps keys and screen readers from the pages while a sheet or a modal lies over them. */
export const PagesBelowLayers = ({ children }: PropsWithChildren) => (
  <PagesFrame isCovered={useSyncExternalStore(openLayers.watch, openLayers.areThere)}>
    {children}
  </PagesFrame>
);
