import { useEffect, useRef } from 'react';
import { AccessibilityInfo, type Text } from 'react-native';
import { useLayerTitle } from './LayerTitle';
import { useIsPageInView } from './useIsPageInView';
import { STANDING_TIME } from './useKeptFocus';

/** What a title takes. A screen reader begins a new page with it as soon as it is there; a layer sees to its own. */
export function usePageTitle(isThere: boolean) {
  const layerTitle = useLayerTitle();
  const isInView = useIsPageInView();
  const isOfPage = isThere && !layerTitle.ref;
  const title = useRef<Text>(null);
  const isNew = useRef(true);

  useEffect(() => {
    if (!isOfPage || !isInView || !isNew.current) return;
    const timer = setTimeout(() => {
      isNew.current = false;
      if (title.current) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    }, STANDING_TIME);
    return () => clearTimeout(timer);
  }, [isOfPage, isInView]);

  return { ref: title, ...layerTitle };
}
