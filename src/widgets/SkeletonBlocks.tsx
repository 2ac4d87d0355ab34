import { useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

/** Measured from the top right corner of the view around. */
export type SkeletonBlock = [
  right: number,
  top: number,
  width: number,
  height: number,
  radius: number,
];

/** Grey blocks that stand where texts and pictures will, and breathe while these load. */
export function SkeletonBlocks({ blocks }: { blocks: readonly SkeletonBlock[] }) {
  const backgroundColor = useTheme().color.bg.secondary;
  return (
    <Animated.View style={[StyleSheet.absoluteFill, breathing]}>
      {blocks.map(([right, top, width, height, borderRadius]) => (
        <View
          key={`${right} ${top}`}
          style={[styles.block, { right, top, width, height, borderRadius, backgroundColor }]}
        />
      ))}
    </Animated.View>
  );
}

const breathing = {
  animationName: { '50%': { opacity: 0.5 } },
  animationDuration: '1.4s',
  animationIterationCount: 'infinite',
} as const;

const styles = StyleSheet.create({ block: { position: 'absolute' } });
