/*
 * A pill-shaped button with an icon and a title, pinned to the lower left of its parent. Being
 * positioned absolutely, it takes no room in the layout, so the page has to keep ADD_BUTTON_REACH
 * free for it.
 */
import { AppText, Icon, type IconName, type Theme, useStyledTheme } from 'design-system';
import { StyleSheet, TouchableOpacity } from 'react-native';

/**
 * The reach is 48 + 24 = 72. The styles use the same two constants, so a change here moves the
 * button and the room kept for it together.
 */
const HEIGHT = 48;
const MARGIN = 24;
/** How far up from the foot of the page it stands. */
export const ADD_BUTTON_REACH = HEIGHT + MARGIN;

interface AddButtonProps {
  title: string;
  icon: IconName;
  onPress: () => void;
}

/** Floats over a tab that the learner adds to. */
export function AddButton({ title, icon, onPress }: AddButtonProps) {
  const styles = useStyledTheme(createAddButtonStyles);
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.75}
      onPress={onPress}
      style={styles.button}
    >
      <Icon name={icon} size={20} color="onBrand" />
      <AppText variant="Button_md" color="onBrand">
        {title}
      </AppText>
    </TouchableOpacity>
  );
}

const createAddButtonStyles = ({ color, radius, spacing }: Theme) =>
  StyleSheet.create({
    button: {
      position: 'absolute',
      left: MARGIN,
      bottom: MARGIN,
      height: HEIGHT,
      flexDirection: 'row-reverse',
      alignItems: 'center',
      gap: spacing.sds_8,
      paddingHorizontal: spacing.sds_20,
      borderRadius: radius.full,
      backgroundColor: color.bg.brand,
    },
  });
