/*
 * Lays out one block of suggestions, with an icon and a title on a header line and the caller's
 * children beneath.
 */
import { AppText, Icon, type IconName } from 'design-system';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface SuggestionSectionProps {
  title: string;
  icon: IconName;
  /**
   * The section's gap of 12 falls between direct children only: course links get it one by one,
   * while chips wrapped in a single View must bring their own spacing.
   */
  children: ReactNode;
}

/** A titled block of the search overlay. */
export const SuggestionSection = ({ title, icon, children }: SuggestionSectionProps) => (
  <View style={styles.section}>
    <View style={styles.header}>
      <Icon name={icon} size={20} color="secondary" />
      <AppText variant="Title_sm">{title}</AppText>
    </View>
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { padding: 16, gap: 12 },
  header: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
});
