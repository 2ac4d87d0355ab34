/*
 * Draws an outlined button with the given icon at the right and an arrow down at the left. It
 * keeps no state: the caller passes the current choice as the label and reacts to the press.
 */
import { AppButton, type IconName, type Theme, useStyledTheme } from 'design-system';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

interface MyCoursesControlButtonProps {
  label?: string;
  icon: IconName;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Shows a choice that narrows or orders the list, and opens its sheet. */
export const MyCoursesControlButton = ({
  label,
  icon,
  onPress,
  style,
}: MyCoursesControlButtonProps) => (
  <AppButton
    title={label}
    size="lg"
    variant="neutral"
    appearance="outline"
    iconRight={icon}
    iconLeft="ArrowDown2"
    onPress={onPress}
    style={[useStyledTheme(createMyCoursesControlButtonStyles).button, style]}
  />
);

/**
 * `flexShrink` lets a long label give way when buttons share a row.
 */
const createMyCoursesControlButtonStyles = ({ color }: Theme) =>
  StyleSheet.create({ button: { flexShrink: 1, borderColor: color.border.default } });
