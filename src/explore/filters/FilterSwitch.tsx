/*
 * Lays out a label and a switch in one row, with a line below it on request. The state belongs to
 * the caller: value comes in, and onValueChange reports a press.
 */
import { AppText, Switch, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, View } from 'react-native';

interface FilterSwitchProps {
  label: string;
  value: boolean;
  onValueChange: (value: boolean) => void;
  showDivider?: boolean;
}

/**
 * What is left in control goes to the Switch as it is, so a prop added to the interface reaches it
 * too unless taken out here. The label is passed on again for accessibility, as the visible text
 * is a separate element.
 */
export function FilterSwitch({ label, showDivider = false, ...control }: FilterSwitchProps) {
  const styles = useStyledTheme(createFilterSwitchStyles);
  return (
    <View style={[styles.row, showDivider && styles.divided]}>
      <AppText variant="Title_md_medium" style={styles.label}>
        {label}
      </AppText>
      <Switch size="large" accessibilityLabel={label} {...control} />
    </View>
  );
}

const createFilterSwitchStyles = ({ border, color, size, spacing }: Theme) =>
  StyleSheet.create({
    row: {
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      minHeight: size.sds_44,
      paddingVertical: spacing.sds_6,
    },
    divided: { borderBottomWidth: border.border_size_1, borderColor: color.border.divider },
    label: { flex: 1 },
  });
