/*
 * Draws a thin line, inset at both sides, that takes up one point of height of its own between two
 * rows.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

/** Between two rows of a list. */
export function RowDivider() {
  const styles = useStyledTheme(createRowDividerStyles);
  return <View style={styles.divider} />;
}

const createRowDividerStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    divider: {
      height: 1,
      marginHorizontal: spacing.sds_16,
      backgroundColor: color.border.divider,
    },
  });
