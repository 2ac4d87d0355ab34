import { useEffect, useRef, useSyncExternalStore } from 'react';
import type { Text } from 'react-native';
import { useLayerTitle } from './LayerTitle';
import { openLayers } from './openLayers';
import { readerFocus, titleToBeginWith } from './readerFocus';
import { useIsPageInView } from './useIsPageInView';

/**
 * What a title takes. A screen reader begins a new page with it as soon as it is there and nothing lies over
 * the page; a layer sees to its own.
 */
export function usePageTitle(isThere: boolean) {
  const layerTitle = useLayerTitle();
  const isInView = useIsPageInView();
  const isCovered = useSyncExternalStore(openLayers.watch, () => openLayers.get().length > 0);
  const isReachable = isThere && !layerTitle.ref && isInView && !isCovered;
  const title = useRef<Text>(null);
  const isNew = useRef(true);

  useEffect(() => {
    if (!isReachable || !isNew.current) return;
    return readerFocus.lead(() => {
      isNew.current = false;
      return titleToBeginWith(title);
    });
  }, [isReachable]);

  return { ref: title, ...layerTitle };
}
