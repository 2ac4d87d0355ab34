import { useEffect, useEffectEvent, useId, useRef, useSyncExternalStore } from 'react';
import { Keyboard, type Text } from 'react-native';
import { nameDialog } from './nameDialog';
import { openLayers } from './openLayers';
import { takeOverBackButton } from './takeOverBackButton';
import { useIsPageInView } from './useIsPageInView';
import { useKeptFocus } from './useKeptFocus';

interface LayerOptions {
  visible: boolean;
  /** What a screen reader calls a layer that shows no title. */
  label?: string;
  onBackPress?: () => void;
}

/**
 * What holds for all that lies over a page: it hides with its page, takes the back button's presses, and
 * is a dialog for who listens or uses keys.
 */
export function useLayer({ visible, label, onBackPress }: LayerOptions) {
  const id = useId();
  const titleId = `${id}title`;
  const title = useRef<Text>(null);
  const isPageInView = useIsPageInView();
  const isOpen = visible && isPageInView;
  const isCovered = useSyncExternalStore(openLayers.watch, () => {
    const layers = openLayers.get();
    return layers.includes(id) && layers.at(-1) !== id;
  });
  const keptFocus = useKeptFocus(isOpen && !isCovered, title, label);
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
    if (isOpen) return openLayers.add(id);
  }, [isOpen, id]);

  return {
    isOpen,
    isPageInView,
    title: { id: titleId, ref: title },
    dialog: {
      role: 'dialog',
      'aria-modal': true,
      ...nameDialog(titleId, label),
      ...keptFocus,
    } as const,
  };
}
