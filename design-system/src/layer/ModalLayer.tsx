import { useBottomSheetModalInternal } from '@gorhom/bottom-sheet';
import { Portal } from '@gorhom/portal';
import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, use, useEffect, useEffectEvent } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { ContentBoundary } from './ContentBoundary';
import { takeOverBackButton } from './takeOverBackButton';
import { useIsPageInView } from './useIsPageInView';

interface ModalLayerProps {
  visible: boolean;
  animationType?: keyof typeof ANIMATIONS;
  /** The back button was pressed; the owner hides the layer. */
  onRequestClose?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

const ANIMATIONS = {
  none: {},
  slide: { entering: SlideInDown, exiting: SlideOutDown },
  fade: { exiting: FadeOut },
};

/** In a browser `entering` would hide the layer at first, and a field in it could take no focus. */
const fadingIn = { animationName: { from: { opacity: 0 } }, animationDuration: '300ms' } as const;

/**
 * A full-screen modal drawn among the sheets, in the order of opening, and not in a window of the
 * system: such a window would cover the snacks. It hides with its page; beside the navigation its
 * content reads the contexts above the host of the sheets, not those of its owner's screen.
 */
export function ModalLayer({
  visible,
  animationType = 'none',
  onRequestClose,
  style,
  children,
}: ModalLayerProps) {
  const { hostName } = useBottomSheetModalInternal();
  const Boundary = use(ContentBoundary);
  const page = use(NavigationContext);
  const requestClose = useEffectEvent(() => onRequestClose?.());
  const isPageInView = useIsPageInView();
  const isOpen = visible && isPageInView;

  useEffect(() => {
    if (isOpen) return takeOverBackButton(() => requestClose());
  }, [isOpen]);

  if (!visible) return null;
  return (
    <Portal hostName={hostName}>
      <Animated.View
        {...ANIMATIONS[animationType]}
        role="dialog"
        aria-modal
        style={[
          StyleSheet.absoluteFill,
          animationType === 'fade' && fadingIn,
          style,
          !isPageInView && { display: 'none' },
        ]}
      >
        <NavigationContext value={page}>
          <Boundary>{children}</Boundary>
        </NavigationContext>
      </Animated.View>
    </Portal>
  );
}
