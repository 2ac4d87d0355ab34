/*
 * Draws a pressable gradient with a tilted band of light that waits beyond the left edge and
 * crosses when a finger goes down. The layers are stacked in order: ground, light, then children,
 * so the light passes beneath the text. The measured width decides how far the band runs, and
 * `shine` moves it through a shared value, without rendering again.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { type ReactNode, useRef } from 'react';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

interface ShinePressableGradientProps
  extends Pick<LinearGradientProps, 'colors' | 'start' | 'end'> {
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  /** Of the row that holds the children. */
  contentStyle?: StyleProp<ViewStyle>;
  borderRadius?: number;
  accessibilityLabel?: string;
  children: ReactNode;
}

const SHINE_WIDTH = 36;
const SHINE_TIME = 450;
/** How far the shine runs before the button has been measured. */
const UNMEASURED_END = 220;

/** A button across which a light runs at every press. */
export function ShinePressableGradient({
  onPress,
  colors,
  start = { x: 1, y: 0 },
  end = { x: 0, y: 1 },
  style,
  contentStyle,
  borderRadius = 12,
  accessibilityLabel,
  children,
}: ShinePressableGradientProps) {
  // A ref and not state, since only the next press needs the width and a new layout needn't cause
  // a render.
  const width = useRef(0);
  const offset = useSharedValue(-SHINE_WIDTH);
  // The shift comes before the turn, so the band moves straight sideways and not along its own
  // tilt.
  const shinePlace = useAnimatedStyle(() => ({
    transform: [{ translateX: offset.get() }, { rotate: '20deg' }],
  }));

  const shine = () => {
    // On a button 200 wide the band runs from -36 to 236, fully out of sight at both ends but for
    // its tilt. A width of 0 counts as not measured.
    const goal = width.current ? width.current + SHINE_WIDTH : UNMEASURED_END;
    // Without this jump back, a second press would animate from the goal to the same goal and show
    // nothing.
    offset.set(-SHINE_WIDTH);
    offset.set(withTiming(goal, { duration: SHINE_TIME }));
  };

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={accessibilityLabel}
      onPressIn={shine}
      onPress={onPress}
      onLayout={({ nativeEvent }) => {
        width.current = nativeEvent.layout.width;
      }}
      style={({ pressed }) => [
        shinePressableGradientStyles.button,
        { borderRadius },
        style,
        pressed && shinePressableGradientStyles.pressed,
      ]}
    >
      <LinearGradient
        colors={colors}
        start={start}
        end={end}
        style={[StyleSheet.absoluteFill, { borderRadius }]}
      />
      <Animated.View style={[shinePressableGradientStyles.shine, shinePlace]}>
        <LinearGradient colors={SHINE} start={LEFT} end={RIGHT} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <View style={[shinePressableGradientStyles.content, contentStyle]}>{children}</View>
    </Pressable>
  );
}

/**
 * Clear at both sides and brightest in the middle, so the band has no hard edges.
 */
const SHINE = [
  'rgba(255, 255, 255, 0)',
  'rgba(255, 255, 255, 0.5)',
  'rgba(255, 255, 255, 0)',
] as const;
const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

/**
 * `overflow` hides the band while it waits outside. Its ends reach 12 past the top and bottom to
 * make up for the tilt, and it takes no touches.
 */
const shinePressableGradientStyles = StyleSheet.create({
  button: { overflow: 'hidden' },
  pressed: { opacity: 0.85, transform: [{ scale: 0.98 }] },
  shine: {
    position: 'absolute',
    top: -12,
    bottom: -12,
    left: 0,
    width: SHINE_WIDTH,
    pointerEvents: 'none',
  },
  content: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'center' },
});
