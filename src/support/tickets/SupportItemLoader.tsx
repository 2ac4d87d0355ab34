/*
 * Draws a placeholder in the shape of a ticket row, shown while the list is loading.
 */
import { View } from 'react-native';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';
import { type SkeletonBlock, SkeletonBlocks } from '#/widgets/SkeletonBlocks';

/** Its left column hangs at the other end of the row, however wide that is. */
const LABELS: SkeletonBlock[] = [
  [16, 12, 120, 20, 4],
  [16, 44, 50, 10, 4],
  [16, 64, 70, 10, 4],
  [16, 84, 75, 10, 4],
];
/**
 * In each row the first and third numbers add up to 75, the width of the box that holds them: 5 +
 * 70, 25 + 50, 0 + 75. The second numbers repeat those of the last three labels, so change both
 * tables together.
 */
const VALUES: SkeletonBlock[] = [
  [5, 44, 70, 10, 4],
  [25, 64, 50, 10, 4],
  [0, 84, 75, 10, 4],
];

export function SupportItemLoader() {
  const { color, radii } = useTheme();
  // Border and radius are those of `SupportItem`, so the outline stays alike when the real rows
  // arrive.
  const frame = {
    height: 110,
    borderWidth: 1,
    borderColor: color.questions.border,
    borderRadius: radii.sizeRadiiLg,
  };
  return (
    <View style={frame}>
      <SkeletonBlocks blocks={LABELS} />
      <View style={{ position: 'absolute', left: 16, top: 0, width: 75, height: 110 }}>
        <SkeletonBlocks blocks={VALUES} />
      </View>
    </View>
  );
}
