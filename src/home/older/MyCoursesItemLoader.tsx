/*
 * Holds the place of a MyCoursesItem with grey blocks inside the same kind of frame.
 */
import { useWindowDimensions, View } from 'react-native';
import { useTheme } from '#/widgets/older-kit/theme/useTheme';
import { SkeletonBlocks } from '#/widgets/SkeletonBlocks';

export function MyCoursesItemLoader() {
  const { palette, radii } = useTheme();
  // Takes off the frame's two side margins of 16. At a window of 390 this gives 358, and the long
  // block becomes 326; change the margin and this number together.
  const width = useWindowDimensions().width - 32;
  const frame = {
    height: 165,
    marginVertical: 6,
    marginHorizontal: 16,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.zinc03,
    borderRadius: radii.sizeRadiiLg,
  } as const;
  return (
    <View style={frame}>
      <SkeletonBlocks
        blocks={[
          [8, 8, 90, 69, 8],
          [102, 12, 235, 10, 4],
          [102, 28, 180, 10, 4],
          [102, 52, 90, 20, 4],
          [16, 85, width - 32, 12, 6],
          [16, 115, 120, 20, 4],
          [width - 106, 115, 90, 20, 4],
        ]}
      />
    </View>
  );
}
