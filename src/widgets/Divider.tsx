/*
 * Draws a thin line, solid or dashed. The solid one is the background of the outer box; for dashes
 * an inner box with a dashed frame is laid into it, and its own background hides the solid colour
 * between them.
 */
import { type Theme, useStyledTheme } from 'design-system';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

interface DividerProps {
  dashed?: boolean;
  /**
   * Goes to the outer box, so a height given here changes how much of the dashed frame shows.
   */
  style?: StyleProp<ViewStyle>;
}

export function Divider({ dashed = false, style }: DividerProps) {
  const styles = useStyledTheme(createDividerStyles);
  return <View style={[styles.line, style]}>{dashed && <View style={styles.dashes} />}</View>;
}

const createDividerStyles = ({ border, color }: Theme) =>
  StyleSheet.create({
    line: {
      height: border.border_size_1,
      backgroundColor: color.border.divider,
      overflow: 'hidden',
    },
    // A phone dashes whole frames only: the rest of this one is cut off.
    dashes: {
      height: border.border_size_4,
      borderWidth: border.border_size_1,
      borderStyle: 'dashed',
      borderColor: color.border.default,
      backgroundColor: color.bg.primary,
    },
  });
