/*
 * Shows one rule and whether it is kept, both in colour and, for screen readers, as a checkbox
 * that cannot be pressed.
 */
import { AppText, useTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

interface ValidationRuleItemProps {
  text: string;
  isKept: boolean;
}

/** A rule of the form with a dot, green once the rule is kept. */
export function ValidationRuleItem({ text, isKept }: ValidationRuleItemProps) {
  const { color } = useTheme();
  // One role colours both the dot and the text, so they cannot disagree.
  const role = isKept ? 'success' : 'tertiary';

  return (
    <View
      screenReaderFocusable
      accessibilityRole="checkbox"
      aria-checked={isKept}
      style={styles.row}
    >
      <View style={[styles.dot, { backgroundColor: color.icon[role] }]} />
      <AppText color={role}>{text}</AppText>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row-reverse', alignItems: 'center', gap: 8 },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
