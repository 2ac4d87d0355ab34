/*
 * Draws a pulsing outline of a course's page from the window's width alone. The component works
 * out two lists of blocks, one for the fixed header and one for the scrolling part, and Blocks
 * turns each entry into an absolutely placed view. What stands below the picture is measured from
 * getPlayerHeight.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { COVER_ASPECT_RATIO, getPlayerHeight, PRODUCT_HEADER_HEIGHT } from './productInfoLayout';

/**
 * Distances run from the right and top edges of the box around the block, not of the window.
 */
type Block = [right: number, top: number, width: number, height: number, radius: number];

/** Stands for a course's page, bought or not, while its course loads. */
export function ProductInfoScreenLoader() {
  const styles = useStyledTheme(createLoaderStyles);
  const { width } = useWindowDimensions();
  const full = width - 32;
  const under = getPlayerHeight(width);

  // At a width of 360 the second block lies 322 from the right and is 20 wide, which leaves 18 on
  // the left, as much as the first has on the right.
  const header: Block[] = [
    [18, 18, 20, 20, 5],
    [width - 38, 18, 20, 20, 5],
  ];
  const hero: Block[] = [
    [16, 24, full, Math.round(full / COVER_ASPECT_RATIO), 8],
    [16, under + 14, full - 64, 20, 6],
    [16, under + 42, 144, 20, 6],
    [16, under + 90, 154, 14, 5],
    [width - 34, under + 86, 18, 18, 5],
    [width - 86, under + 86, 18, 18, 5],
    [16, under + 136, full, 15, 6],
    [16, under + 162, full, 15, 6],
    [16, under + 188, full - 42, 15, 6],
    [16, under + 214, full - 96, 15, 6],
    [16, under + 278, 180, 14, 6],
    [16, under + 318, full, 1, 0],
    [16, under + 348, 154, 14, 6],
    [16, under + 378, 194, 14, 6],
    [16, under + 408, 169, 14, 6],
    [16, under + 438, 259, 14, 6],
  ];

  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Blocks blocks={header} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.hero}>
        <Blocks blocks={hero} />
      </ScrollView>
    </View>
  );
}

/**
 * The key is the block's corner, so no two blocks of one list may share it. A new window width
 * changes some keys, and those blocks are mounted again.
 */
function Blocks({ blocks }: { blocks: Block[] }) {
  const styles = useStyledTheme(createLoaderStyles);
  return blocks.map(([right, top, width, height, borderRadius]) => (
    <Animated.View
      key={`${right} ${top}`}
      style={[styles.block, pulse, { right, top, width, height, borderRadius }]}
    />
  ));
}

/**
 * With just the middle keyframe given, a block fades from its own opacity to half and back in 1.4
 * seconds.
 */
const pulse = {
  animationName: { '50%': { opacity: 0.5 } },
  animationDuration: '1.4s',
  animationIterationCount: 'infinite',
} as const;

/**
 * Absolute blocks add no height to their parent, so minHeight is what gives the hero its room to
 * scroll.
 */
const createLoaderStyles = ({ border, color }: Theme) =>
  StyleSheet.create({
    page: { flex: 1, backgroundColor: color.bg.primary },
    header: {
      height: PRODUCT_HEADER_HEIGHT,
      borderBottomWidth: border.border_size_1,
      borderColor: color.border.divider,
    },
    hero: { minHeight: 650 },
    block: { position: 'absolute', backgroundColor: color.bg.secondary },
  });
