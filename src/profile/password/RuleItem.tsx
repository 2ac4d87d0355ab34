/*
 * Draws one line of a checklist: a dot and a label, which both change colour once the rule is met.
 */
import { AppText, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

interface RuleItemProps {
  label: string;
  valid: boolean;
}

/**
 * The row is a single stop for a screen reader, presented as a checkbox. It handles no press:
 * `valid` alone decides its state, so the parent has to render it again when the password changes.
 */
export function RuleItem({ label, valid }: RuleItemProps) {
  const styles = useStyledTheme(createRuleItemStyles);
  return (
    <View
      screenReaderFocusable
      accessibilityRole="checkbox"
      aria-checked={valid}
      style={styles.row}
    >
      <View style={[styles.dot, valid && styles.valid]} />
      <AppText variant="Body_sm" color={valid ? 'success' : 'secondary'}>
        {label}
      </AppText>
    </View>
  );
}

const createRuleItemStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center', gap: spacing.sds_8 },
    dot: {
      width: spacing.sds_8,
      height: spacing.sds_8,
      borderRadius: radius.full,
      backgroundColor: color.bg.tertiary,
    },
    valid: { backgroundColor: color.bg.success },
  });
