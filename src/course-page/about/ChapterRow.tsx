/*
 * Draws a pressable header and, while it is open, the content under it. It keeps no state: a press
 * only calls the parent, and the row changes when the parent renders it with another `isOpen`.
 */
import { AppText, Icon, type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

interface ChapterRowProps {
  title: string;
  /**
   * Sets the expanded state for assistive technology, the direction of the arrow and whether the
   * children are mounted. Closing unmounts them, so state held inside them is lost.
   */
  isOpen: boolean;
  onToggle: () => void;
  children: ReactNode;
}

/** A chapter's name, which shows and hides what is in it. */
export function ChapterRow({ title, isOpen, onToggle, children }: ChapterRowProps) {
  const styles = useStyledTheme(createChapterRowStyles);
  return (
    <View>
      <Pressable role="button" aria-expanded={isOpen} onPress={onToggle} style={styles.header}>
        <AppText variant="Title_sm" style={styles.title}>
          {title}
        </AppText>
        <Icon name={isOpen ? 'ArrowUp2' : 'ArrowDown2'} size={20} color="secondary" />
      </Pressable>
      {isOpen && <View style={styles.steps}>{children}</View>}
    </View>
  );
}

/**
 * The row is reversed: the title, first in the code, stands at the right and takes the free width,
 * which pushes the arrow to the left edge.
 */
const createChapterRowStyles = ({ border, color, spacing }: Theme) =>
  StyleSheet.create({
    header: {
      minHeight: 60,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_20,
      paddingHorizontal: spacing.sds_20,
      paddingVertical: spacing.sds_10,
      backgroundColor: color.bg.secondary,
    },
    title: { flex: 1 },
    steps: {
      padding: spacing.sds_16,
      borderTopWidth: border.border_size_1,
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
    },
  });
