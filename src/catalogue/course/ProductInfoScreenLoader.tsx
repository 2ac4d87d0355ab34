/*
 * Draws placeholder shapes for a course's page from the window's size alone, with no props and no
 * request. Three lists of blocks are worked out on each render, for the header, the part under it
 * and the bar of tabs, and SkeletonBlocks draws each list inside a box that sets its height.
 * Whatever stands below the picture is placed from getPlayerHeight, so it moves with the window.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { type SkeletonBlock, SkeletonBlocks } from '#/widgets/SkeletonBlocks';
import { getPlayerHeight, PRODUCT_HEADER_HEIGHT } from './productInfoLayout';

/**
 * Used twice, for the room that the hero box leaves and for the height of the bar itself, so that
 * the two stay in step.
 */
const TABS_HEIGHT = 58;

/** Stands for a course's page, bought or not, while its course loads. */
export function ProductInfoScreenLoader() {
  const styles = useStyledTheme(createLoaderStyles);
  const { width, height } = useWindowDimensions();
  const full = width - 32;
  // A window of 360 by 800 gives min(202.5, 400), rounded to 203, so the first line of text starts
  // at 217.
  const under = getPlayerHeight({ width, height });

  const header: SkeletonBlock[] = [
    [18, 18, 20, 20, 5],
    [width - 38, 18, 20, 20, 5],
  ];
  const hero: SkeletonBlock[] = [
    [16, 24, full, Math.round((full * 167) / 328), 8],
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

  const tabs: SkeletonBlock[] = [
    [16, 18, 100, 16, 5],
    [142, 18, 96, 16, 5],
    [16, 56, 100, 2, 1],
  ];

  // In a window 800 high the hero box gets 800 - 56 - 58 = 686, and the tabs follow it; in one 700
  // high, 586 is raised to 650.
  return (
    <>
      <View style={styles.header}>
        <SkeletonBlocks blocks={header} />
      </View>
      <ScrollView showsVerticalScrollIndicator={false}>
        <View style={{ height: Math.max(650, height - PRODUCT_HEADER_HEIGHT - TABS_HEIGHT) }}>
          <SkeletonBlocks blocks={hero} />
        </View>
        <View style={styles.tabs}>
          <SkeletonBlocks blocks={tabs} />
        </View>
      </ScrollView>
    </>
  );
}

const createLoaderStyles = ({ border, color }: Theme) => {
  const line = { borderBottomWidth: border.border_size_1, borderColor: color.border.divider };
  return StyleSheet.create({
    header: { height: PRODUCT_HEADER_HEIGHT, ...line },
    tabs: { height: TABS_HEIGHT, ...line },
  });
};
