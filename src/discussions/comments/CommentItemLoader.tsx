/*
 * Draws placeholder cards while comments are loading. CommentLoaders makes as many items as asked
 * for and keys the cards by their ids; each card imitates the header and two lines of text of a
 * comment with plain coloured boxes.
 */
import { commonStyles, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';
import { createLoaderItems } from '#/core/product/placeholderItems';
import { createCommentCard } from './createCommentCard';

/** Stand for a list of comments or questions while it loads. */
export const CommentLoaders = ({ count }: { count: number }) => (
  <View style={commonStyles.gap12}>
    {createLoaderItems(count).map(({ id }) => (
      <CommentItemLoader key={id} />
    ))}
  </View>
);

function CommentItemLoader() {
  const styles = useStyledTheme(createCommentItemLoaderStyles);
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <View style={[styles.block, styles.avatar]} />
        <View style={styles.author}>
          <View style={[styles.block, styles.name]} />
          <View style={[styles.block, styles.date]} />
        </View>
      </View>
      <View style={[styles.block, styles.line]} />
      <View style={[styles.block, styles.line, styles.lastLine]} />
    </View>
  );
}

const createCommentItemLoaderStyles = (theme: Theme) => {
  // The theme's name picks the colour of the boxes: a fixed grey in the light theme, the secondary
  // background in any other.
  const { name, color, radius, spacing } = theme;
  // The card spreads the shared frame first, so that its own padding and gap win: sds_16 replaces
  // the frame's sds_20. The margin of 40 shortens the last line from the left, as a paragraph that
  // runs from the right would end.
  return StyleSheet.create({
    card: { ...createCommentCard(theme), height: 110, padding: spacing.sds_16, gap: spacing.sds_8 },
    block: {
      borderRadius: radius.rounded6,
      backgroundColor: name === 'light' ? '#E8EAED' : color.bg.secondary,
    },
    header: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    avatar: { width: 40, height: 40, borderRadius: radius.full },
    author: { alignItems: 'flex-end', gap: spacing.sds_6 },
    name: { width: 120, height: 12 },
    date: { width: 80, height: 10 },
    line: { height: 10 },
    lastLine: { marginLeft: 40 },
  });
};
