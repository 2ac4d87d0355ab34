/*
 * Holds the place of the user section with a circle and two bars.
 */
import { useWindowDimensions, View } from 'react-native';
import { SkeletonBlocks } from '#/widgets/SkeletonBlocks';

const AVATAR = 48;
const TEXT_START = AVATAR + 12;

export function ProfileUserSectionSkeleton() {
  // Takes off 16 on either side: a window of 360 gives 328, which leaves 268 for the texts and a
  // first bar of 174.2.
  const width = useWindowDimensions().width - 2 * 16;
  const textWidth = width - TEXT_START;
  return (
    <View style={{ width, height: AVATAR }}>
      <SkeletonBlocks
        blocks={[
          [0, 0, AVATAR, AVATAR, AVATAR / 2],
          [TEXT_START, 8, Math.max(120, 0.65 * textWidth), 16, 6],
          [TEXT_START, 28, Math.max(96, 0.45 * textWidth), 12, 6],
        ]}
      />
    </View>
  );
}
