/*
 * Gives the gallery's examples a common frame: a title, the examples below it and a dividing line
 * at the bottom.
 */
import { AppText, commonStyles, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface SpecimensProps {
  title: string;
  /** Full-width things stand one below the other; small ones side by side. */
  isColumn?: boolean;
  children: ReactNode;
}

/** A titled group of examples. */
export function Specimens({ title, isColumn = false, children }: SpecimensProps) {
  const styles = useStyledTheme(createSpecimensStyles);
  // In a row the examples keep their own width and wrap at the edge. A column does not wrap and
  // lets each take the full width, as text fields need.
  return (
    <View style={styles.group}>
      <AppText variant="Title_sm" color="tertiary" textAlign="left">
        {title}
      </AppText>
      <View style={isColumn ? commonStyles.gap12 : styles.row}>{children}</View>
    </View>
  );
}

const createSpecimensStyles = ({ spacing, color }: Theme) =>
  StyleSheet.create({
    group: {
      padding: spacing.sds_16,
      gap: spacing.sds_12,
      borderBottomWidth: 1,
      borderColor: color.border.divider,
    },
    row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: spacing.sds_12 },
  });
