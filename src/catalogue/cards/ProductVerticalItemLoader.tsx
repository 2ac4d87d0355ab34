/*
 * Draws placeholder blocks inside the same frame as the upright card, without data or state.
 * Sharing createCardFrame keeps the width, height and side margins equal, so a strip does not
 * shift when courses take the place of the loaders.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { createCardFrame } from './cardFrame';

/** Stands for an upright card while its strip loads. */
export function ProductVerticalItemLoader() {
  const styles = useStyledTheme(createLoaderStyles);
  return (
    <View style={styles.container}>
      <View style={[styles.block, styles.picture]} />
      <View style={[styles.block, styles.line]} />
      <View style={[styles.block, styles.shortLine]} />
      <View style={styles.facts}>
        <View style={[styles.block, styles.length]} />
        <View style={[styles.block, styles.instructor]} />
      </View>
      <View style={styles.footer}>
        <View style={[styles.block, styles.price]} />
        <View style={[styles.block, styles.price]} />
      </View>
    </View>
  );
}

const createLoaderStyles = (theme: Theme) => {
  const { color, radius, spacing } = theme;
  // The frame is spread first and the paddings add to it. The instructor block takes 42% of its
  // row, and the length block, with flex 1, takes the rest after the gap. The automatic margin
  // keeps the two price blocks at the bottom.
  return StyleSheet.create({
    container: {
      ...createCardFrame(theme),
      paddingHorizontal: spacing.sds_12,
      paddingTop: spacing.sds_8,
      alignItems: 'flex-end',
    },
    block: { borderRadius: radius.rounded4, backgroundColor: color.bg.secondary },
    picture: { width: '100%', height: 90, borderRadius: radius.rounded8 },
    line: { width: '100%', height: 10, marginTop: spacing.sds_12 },
    shortLine: { width: '80%', height: 10, marginTop: spacing.sds_8 },
    facts: { width: '100%', flexDirection: 'row', gap: spacing.sds_8, marginTop: 14 },
    length: { flex: 1, height: 22 },
    instructor: { width: '42%', height: 22 },
    footer: { marginTop: 'auto', marginBottom: spacing.sds_8, gap: spacing.sds_8 },
    price: { width: 90, height: 15 },
  });
};
