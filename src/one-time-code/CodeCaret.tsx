import { AppText } from 'design-system';
import Animated from 'react-native-reanimated';

/** Blinks in the cell that the next digit goes into. */
export const CodeCaret = () => (
  <Animated.View aria-hidden style={blinking}>
    <AppText allowFontScaling={false}>|</AppText>
  </Animated.View>
);

const blinking = {
  animationName: { from: { opacity: 1 }, '50%': { opacity: 0 }, to: { opacity: 0 } },
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'step-end',
} as const;
