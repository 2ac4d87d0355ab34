/*
 * Draws an arc in SVG and turns it with a Reanimated animation declared in the style, so no hook
 * or shared value has to start or stop it. The drawing has a 24-unit view box and scales as a
 * whole: at size 12 the stroke of 1.8 comes out 0.9 wide.
 */
import { memo } from 'react';
import type { StyleProp, ViewProps, ViewStyle } from 'react-native';
import Animated from 'react-native-reanimated';
import { Path, Svg } from 'react-native-svg';

interface SpinnerProps {
  size?: number;
  color?: string;
  style?: StyleProp<ViewStyle>;
  /** Of a button that is busy, and says so itself. */
  'aria-hidden'?: ViewProps['aria-hidden'];
}

/** A three-quarter ring that turns once a second. */
export const Spinner = memo(function Spinner({
  size = 24,
  color = 'white',
  style,
  ...hiding
}: SpinnerProps) {
  return (
    <Animated.View
      accessibilityRole="progressbar"
      accessibilityLabel="در حال بارگذاری"
      {...hiding}
      style={[{ width: size, height: size }, turning, style]}
    >
      <Svg width={size} height={size} viewBox="0 0 24 24" fill="none">
        <Path
          d="M12.9 .937A11.1 11.1 0 1 1 .937 12.9"
          stroke={color}
          strokeWidth={1.8}
          strokeLinecap="round"
        />
      </Svg>
    </Animated.View>
  );
});

/**
 * The end angle looks the same as the start, and the speed is even, so the repeat shows no jump.
 */
const turning = {
  animationName: {
    from: { transform: [{ rotate: '0deg' }] },
    to: { transform: [{ rotate: '360deg' }] },
  },
  animationDuration: '1s',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;
