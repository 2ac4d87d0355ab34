import { useEffect, useEffectEvent } from 'react';
import { Keyboard } from 'react-native';
import { openLayers } from './openLayers';
import { takeOverBackButton } from './takeOverBackButton';
import { useIsPageInView } from './useIsPageInView';

/** What holds for all that lies over a page: it hides with its page, and takes the back button's presses. */
export function useLayer(visible: boolean, onBackPress?: () => void) {
  const isPageInView = useIsPageInView();
  const isOpen = visible && isPageInView;
  const goBack = useEffectEvent(() => onBackPress?.());

  // The page's keyboard would cover the layer, and the layer's the next page. A field in here that
  // takes the focus by itself is drawn only after this.
  useEffect(() => {
    if (visible) Keyboard.dismiss();
  }, [visible, isPageInView]);

  useEffect(() => {
    if (isOpen) return takeOverBackButton(() => goBack());
  }, [isOpen]);

  useEffect(() => {
    if (isOpen) return openLayers.add();
  }, [isOpen]);

  return { isOpen, isPageInView };
}
