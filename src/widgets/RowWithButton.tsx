/*
 * Lays out a row with a pressable part that takes all the free width and an optional button next
 * to it. The two are siblings, so pressing the button doesn't call the row's `onPress`.
 */
import { type Theme, useStyledTheme } from 'design-system';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

interface RowWithButtonProps {
  onPress: () => void;
  /** Stands at the end of the row, beside what is pressed: nothing to press may hold another. */
  button?: ReactNode;
  children: ReactNode;
}

export function RowWithButton({ onPress, button, children }: RowWithButtonProps) {
  const styles = useStyledTheme(createRowWithButtonStyles);
  return (
    <View style={styles.row}>
      <Pressable
        role="button"
        onPress={onPress}
        style={({ pressed }) => [styles.content, pressed && styles.pressed]}
      >
        {children}
      </Pressable>
      {button}
    </View>
  );
}

/**
 * The right padding belongs to `content` and not to `row`, so the pressed ground reaches the row's
 * right edge; at the left it stops before the button.
 */
const createRowWithButtonStyles = ({ color, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center', paddingLeft: spacing.sds_16 },
    content: {
      flex: 1,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_12,
      paddingRight: spacing.sds_16,
      paddingLeft: spacing.sds_12,
      paddingVertical: spacing.sds_8,
    },
    pressed: { backgroundColor: color.bg.secondary },
  });
