/*
 * Draws a pressable row with the children, the name and an arrow, in that order from the right.
 */
import { AppText, Icon } from 'design-system';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet } from 'react-native';

interface CategoryRowProps {
  name?: string;
  onPress: () => void;
  /** Stands at the right. */
  children?: ReactNode;
}

/** Leads to the subjects of a category. */
export const CategoryRow = ({ name, onPress, children }: CategoryRowProps) => (
  <Pressable role="button" onPress={onPress} style={styles.row}>
    {children}
    <AppText variant="Title_md_medium" color="secondary" style={styles.name}>
      {name}
    </AppText>
    <Icon name="ArrowLeft2" size={20} color="tertiary" />
  </Pressable>
);

/**
 * `row-reverse` puts the first child at the right while the layout runs left to right; the name
 * takes the spare width, which pushes the arrow to the other edge.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 8,
    minHeight: 48,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  name: { flex: 1 },
});
