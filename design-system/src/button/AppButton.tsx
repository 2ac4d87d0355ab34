/*
 * Draws a button from a look (variant, appearance, size, width) and optional extras on both sides
 * of its title. The look goes through `createButtonStyles`, which gives the touchable, the title
 * and the icons their measures and colours, while `pressOf` turns title, state and handler into
 * the touchable's props. While in progress, the spinner takes the place of the left icon, and the
 * right image is hidden; the right icon and the custom components stay.
 */
import { memo, type ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { useStyledTheme } from '../theme/theme';
import { touchSlop } from '../touchSlop';
import { type ButtonLook, createButtonStyles, sizeStyles } from './createButtonStyles';
import { pressOf } from './pressOf';
import { Spinner } from './Spinner';

export interface AppButtonProps extends Partial<ButtonLook> {
  title?: string;
  /** Shows the spinner and takes no presses, in the colours of an enabled button. */
  inProgress?: boolean;
  iconLeft?: IconName;
  iconRight?: IconName;
  imageRight?: ImageSourcePropType;
  /**
   * Called during each render of the button, so it must return elements without side effects or
   * hooks. A function created anew by the owner makes the memo render again.
   */
  leftComponent?: () => ReactNode;
  rightComponent?: () => ReactNode;
  onPress?: () => void;
  /** What a screen reader says of a button whose title alone doesn't tell what it does. */
  accessibilityLabel?: string;
  /**
   * Applied after the button's own styles, so it can override them, as the sheets do with `flex`.
   */
  style?: StyleProp<ViewStyle>;
  /** Keeps the button from dimming while it is pressed. */
  disableHover?: boolean;
}

export const AppButton = memo(function AppButton({
  title,
  variant = 'primary',
  appearance = 'filled',
  size = 'md',
  width = 'normal',
  disabled = false,
  inProgress = false,
  iconLeft,
  iconRight,
  imageRight,
  leftComponent,
  rightComponent,
  onPress,
  accessibilityLabel,
  style,
  disableHover = false,
}: AppButtonProps) {
  // `inProgress` is left out on purpose of the look: the colours of a busy button depend on
  // `disabled` alone.
  const styles = useStyledTheme((theme) =>
    createButtonStyles(theme, { variant, appearance, size, width, disabled }),
  );
  // Needed as plain numbers outside the styles: the height to work out the touch area, the icon
  // size for icons and spinner.
  const { height, iconSize } = sizeStyles[size];
  const { color } = styles.icon;

  // A title too long for one line shrinks its font to fit, except in `sm`, where it is cut off
  // instead.
  return (
    <TouchableOpacity
      accessibilityRole="button"
      {...pressOf({
        title,
        accessibilityLabel,
        inProgress,
        disabled,
        activeOpacity: disableHover ? 1 : 0.75,
        onPress,
      })}
      hitSlop={touchSlop(height)}
      style={[styles.wrapper, style]}
    >
      <View style={styles.container}>
        {iconLeft && !inProgress && <Icon name={iconLeft} size={iconSize} color={color} />}
        {leftComponent && <View style={styles.componentLeft}>{leftComponent()}</View>}
        {inProgress && <Spinner size={iconSize - 5} color={color} aria-hidden />}
        <AppText numberOfLines={1} adjustsFontSizeToFit={size !== 'sm'} style={styles.text}>
          {title}
        </AppText>
        {iconRight && <Icon name={iconRight} size={iconSize} color={color} />}
        {imageRight && !inProgress && <Image source={imageRight} style={styles.imageRight} />}
        {rightComponent && <View style={styles.componentRight}>{rightComponent()}</View>}
      </View>
    </TouchableOpacity>
  );
});
