/*
 * Shows a box with a title and treats both as one press target. It keeps no state: a press only
 * reports the wanted value, and the tick changes once the parent passes a new `checked`.
 */
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Icon } from './Icon';
import { NativeAppText } from './NativeAppText';
import type { AppTheme } from './theme/appTheme';
import { useStyledTheme, useTheme } from './theme/useTheme';

interface AppCheckBoxProps {
  checked?: boolean;
  disabled?: boolean;
  title?: string;
  /**
   * Gets the opposite of the current `checked`, so an unchecked box reports true.
   */
  onChange?: (checked: boolean) => void;
  style?: StyleProp<ViewStyle>;
}

export function AppCheckBox({
  checked = false,
  disabled = false,
  title,
  onChange,
  style,
}: AppCheckBoxProps) {
  const colors = useTheme().color.checkBox.title;
  const styles = useStyledTheme(createCheckBoxStyles);
  return (
    <Pressable
      testID="pressCheckBoxButton"
      role="checkbox"
      aria-checked={checked}
      aria-disabled={disabled}
      disabled={disabled}
      onPress={() => onChange?.(!checked)}
      style={[styles.row, style]}
    >
      <View testID="checkBoxContent" style={[styles.box, checked && styles.checked]}>
        {checked && <Icon name="check" type="solid" size={12} color={colors.icon} />}
      </View>
      <NativeAppText color={disabled ? colors.disabled : colors.enabled} style={styles.title}>
        {title}
      </NativeAppText>
    </Pressable>
  );
}

/**
 * The reversed row starts with the box at its far end and sets the title beside it. A checked box
 * loses its border but not its size, as width and height are fixed, so the title does not move.
 * The title shrinks, letting a long one wrap within the row.
 */
const createCheckBoxStyles = ({ color, spacing, radii }: AppTheme) =>
  StyleSheet.create({
    row: { flexDirection: 'row-reverse', alignItems: 'center' },
    box: {
      width: spacing.sizeSpacing5,
      height: spacing.sizeSpacing5,
      alignItems: 'center',
      justifyContent: 'center',
      marginRight: spacing.sizeSpacing1,
      marginLeft: spacing.sizeSpacing2,
      borderWidth: 1,
      borderRadius: radii.sizeRadiiBase,
      borderColor: color.checkBox.border.unchecked,
      backgroundColor: color.checkBox.icon.unchecked,
    },
    checked: { borderWidth: 0, backgroundColor: color.checkBox.icon.checked },
    title: { flexShrink: 1 },
  });
