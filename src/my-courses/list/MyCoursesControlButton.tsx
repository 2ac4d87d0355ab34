/*
 * Gives the design system's button one fixed look, so that a caller chooses just the label, the
 * icon and what a press does.
 */
import { AppButton, type IconName, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet } from 'react-native';

interface MyCoursesControlButtonProps {
  label?: string;
  icon: IconName;
  onPress: () => void;
}

/** Shows a choice that narrows or orders the list, and opens its sheet. */
export const MyCoursesControlButton = ({ label, icon, onPress }: MyCoursesControlButtonProps) => (
  <AppButton
    title={label}
    size="lg"
    variant="neutral"
    appearance="outline"
    iconRight={icon}
    iconLeft="ArrowDown2"
    onPress={onPress}
    style={useStyledTheme(createMyCoursesControlButtonStyles).button}
  />
);

/**
 * React Native doesn't shrink items by default; `flexShrink` lets a long label narrow the button
 * instead of pushing it out of its row.
 */
const createMyCoursesControlButtonStyles = ({ color }: Theme) =>
  StyleSheet.create({ button: { flexShrink: 1, borderColor: color.border.default } });
