import { memo } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import { buttonRole } from '../button/buttonRole';
import { pressOf } from '../button/pressOf';
import { Spinner } from '../button/Spinner';
import Icon, { colorOf, type IconName } from '../icon/Icon';
import { useStyledTheme, useTheme } from '../theme/theme';
import { touchSlop } from '../touchSlop';
import { createIconButtonStyles, type IconButtonLook, sizeStyles } from './createIconButtonStyles';

interface IconButtonProps extends Partial<IconButtonLook> {
  icon: IconName;
  onPress?: () => void;
  /** A ring turns in the icon's place, and presses are ignored. */
  inProgress?: boolean;
  style?: StyleProp<ViewStyle>;
  /** A colour role or a colour for the icon, which keeps it in every state. */
  customColor?: string;
  /** Of a button that switches something on and off: it is on. */
  selected?: boolean;
  /** What a screen reader says of the button. */
  accessibilityLabel?: string;
}

export const IconButton = memo(function IconButton({
  icon,
  onPress,
  size = 'md',
  variant = 'neutral',
  appearance = 'default',
  disabled = false,
  inProgress = false,
  style,
  customColor,
  selected,
  accessibilityLabel,
}: IconButtonProps) {
  const styles = useStyledTheme((theme) =>
    createIconButtonStyles(theme, { size, variant, appearance, disabled }),
  );
  const theme = useTheme();
  const { box, icon: iconSize } = sizeStyles[size];
  const color = customColor ?? styles.icon.color;

  return (
    <TouchableOpacity
      {...buttonRole(selected)}
      {...pressOf({ accessibilityLabel, inProgress, disabled, activeOpacity: 0.7, onPress })}
      hitSlop={touchSlop(box)}
      style={[styles.container, style]}
    >
      {inProgress ? (
        <Spinner size={iconSize} color={colorOf(color, theme)} />
      ) : (
        <Icon name={icon} size={iconSize} color={color} />
      )}
    </TouchableOpacity>
  );
});
