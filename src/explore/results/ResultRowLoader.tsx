/*
 * Draws placeholders in the shape of a ResultRow: a block for the picture and a table of lines for
 * the texts, one table for courses and one for learning paths.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SkeletonBlock, SkeletonBlocks } from '#/widgets/SkeletonBlocks';
import { RESULT_PICTURE } from './ResultRow';

/** Its width is a share of the texts' room, but no less than the third figure. */
type Line = [top: number, share: number, least: number, height: number, radius?: number];

const SIDE = 16;
/**
 * The picture's width and a gap: 140 + 12 = 152.
 */
const TEXTS_START = RESULT_PICTURE.width + 12;

function ResultRowLoader({ lines }: { lines: readonly Line[] }) {
  // A window 390 wide leaves 390 - 32 - 152 = 206, so a share of 0.45 gives 92.7. At 320 the room
  // is 136 and the share 61.2, so the least width of 80 holds.
  const room = Math.max(120, useWindowDimensions().width - 2 * SIDE - TEXTS_START);
  const { width, height, borderRadius } = RESULT_PICTURE;
  return (
    <View style={styles.row}>
      <View style={styles.blocks}>
        <SkeletonBlocks
          blocks={[
            [0, 0, width, height, borderRadius],
            ...lines.map(
              ([top, share, least, lineHeight, radius = 6]): SkeletonBlock => [
                TEXTS_START,
                top,
                Math.max(least, share * room),
                lineHeight,
                radius,
              ],
            ),
          ]}
        />
      </View>
    </View>
  );
}

const COURSE_LINES: Line[] = [
  [4, 1, 0, 16],
  [28, 0.45, 80, 16],
  [56, 0.32, 72, 18, 8],
  [84, 0.6, 100, 12],
  [104, 0.4, 80, 12],
  [132, 0.35, 90, 16],
];
export const ExploreProductItemLoader = () => <ResultRowLoader lines={COURSE_LINES} />;

const LEARNING_PATH_LINES: Line[] = [
  [4, 1, 0, 16],
  [28, 0.55, 100, 12],
  [48, 0.4, 80, 12],
  [68, 0.35, 72, 12],
  [100, 0.5, 110, 16],
];
export const ExploreHowToLearnItemLoader = () => <ResultRowLoader lines={LEARNING_PATH_LINES} />;

/**
 * The height is fixed and must hold the lowest line, which ends at 132 + 16 = 148.
 */
const styles = StyleSheet.create({ row: { padding: SIDE }, blocks: { height: 160 } });
