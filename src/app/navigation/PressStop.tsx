import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { HASTE } from './useSettled';

/**
 * Takes the presses for what lies below it, for as long as a hasty finger's second one may come. Each change
 * takes a new one, by its key.
 */
export const PressStop = ({ style }: { style?: StyleProp<ViewStyle> }) => (
  <Animated.View aria-hidden style={[StyleSheet.absoluteFill, styles.stop, ending, style]} />
);

/** Ends by itself: JavaScript may be busy for long with what has changed, and the page can be scrolled by then. */
const ending = {
  animationName: { to: { pointerEvents: 'none' } },
  animationDelay: `${HASTE}ms`,
  animationDuration: '1ms',
  animationFillMode: 'forwards',
} as const;

const styles = StyleSheet.create({
  // Nobody sees it, but Android leaves out a view that draws nothing, and lets gestures through.
  stop: { backgroundColor: '#00000001' },
});
