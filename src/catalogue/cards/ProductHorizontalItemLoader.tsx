/*
 * Draws plain blocks in the places of the picture, the title and the price, with no data or state
 * of its own.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Stands for a compact row while its list loads. */
export function ProductHorizontalItemLoader() {
  const styles = useStyledTheme(createLoaderStyles);
  return (
    <View style={styles.row}>
      <View style={[styles.block, styles.picture]} />
      <View style={styles.texts}>
        <View style={[styles.block, styles.line]} />
        <View style={[styles.block, styles.shortLine]} />
        <View style={[styles.block, styles.price]} />
      </View>
    </View>
  );
}

/**
 * The picture has the size and corners of the one in ProductHorizontalItem, so it does not change
 * when the course arrives. The first line asks for a width of 235 but is held to its column by
 * maxWidth.
 */
const createLoaderStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: { height: 80, flexDirection: 'row-reverse', gap: 4, padding: spacing.sds_8 },
    block: { borderRadius: radius.rounded4, backgroundColor: color.bg.secondary },
    picture: { width: 90, height: 69, borderRadius: radius.rounded6 },
    texts: { flex: 1, alignItems: 'flex-end', gap: spacing.sds_6, paddingTop: spacing.sds_4 },
    line: { width: 235, maxWidth: '100%', height: 10 },
    shortLine: { width: 180, height: 10 },
    price: { width: 90, height: 20, marginTop: spacing.sds_8 },
  });
