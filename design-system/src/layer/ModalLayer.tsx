import { type ReactNode, use } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, { FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { ContentBoundary } from './ContentBoundary';
import { LayerPortal } from './LayerPortal';
import { useLayer } from './useLayer';

interface ModalLayerProps {
  visible: boolean;
  /** Names one that shows no title. */
  label?: string;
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

/** A full-screen modal among the sheets. */
export function ModalLayer({
  visible,
  label,
  animationType = 'none',
  onRequestClose,
  style,
  children,
}: ModalLayerProps) {
  const Boundary = use(ContentBoundary);
  const { isPageInView, title, dialog } = useLayer({
    visible,
    label,
    onBackPress: onRequestClose,
  });

  if (!visible) return null;
  return (
    <LayerPortal title={title}>
      <Animated.View
        {...ANIMATIONS[animationType]}
        {...dialog}
        style={[
          StyleSheet.absoluteFill,
          animationType === 'fade' && fadingIn,
          style,
          !isPageInView && { display: 'none' },
        ]}
      >
        <Boundary>{children}</Boundary>
      </Animated.View>
    </LayerPortal>
  );
}
