/*
 * Draws one dot of the slider, coloured by how far its page stands from the front; a press hands
 * the page to the caller.
 */
import { useTheme } from 'design-system';
import { Pressable } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { distanceOf } from './carousel';

interface SlideDotProps {
  page: number;
  pageCount: number;
  progress: SharedValue<number>;
  onPress: (page: number) => void;
}

export function SlideDot({ page, pageCount, progress, onPress }: SlideDotProps) {
  const { bg } = useTheme().color;
  const colors = [bg.inversePrimary, bg.tertiary];

  const look = useAnimatedStyle(() => {
    // Halfway between two pages both their dots are 0.5 away and show the same mix.
    const distance = Math.abs(distanceOf(page, progress.get(), pageCount));
    return { backgroundColor: interpolateColor(distance, [0, 1], colors) };
  });

  // Kept out of the focus order, since slides turn to the front on key focus themselves.
  return (
    <Pressable accessible={false} tabIndex={-1} hitSlop={8} onPress={() => onPress(page)}>
      <Animated.View style={[{ width: 8, height: 8, borderRadius: 4 }, look]} />
    </Pressable>
  );
}
