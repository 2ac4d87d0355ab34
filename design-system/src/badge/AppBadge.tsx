/*
 * Draws a small label on a plate, with an optional icon on either side. The look is filled in with
 * defaults here and handed whole to `createBadgeStyles`, which settles shape and colours. `memo`
 * skips a render while the props are shallowly equal, so a `style` object made anew each time
 * undoes that.
 */
import { memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { useStyledTheme } from '../theme/theme';
import { type BadgeLook, createBadgeStyles, sizeStyles } from './createBadgeStyles';

export interface AppBadgeProps extends Partial<BadgeLook> {
  label?: string | number;
  iconLeft?: IconName;
  iconRight?: IconName;
  style?: StyleProp<ViewStyle>;
}

export const AppBadge = memo(function AppBadge({
  label,
  size = 'sm',
  variant = 'fill',
  appearance = 'square',
  color = 'default',
  disabled = false,
  iconLeft,
  iconRight,
  style,
}: AppBadgeProps) {
  const styles = useStyledTheme((theme) =>
    createBadgeStyles(theme, { size, variant, appearance, color, disabled }),
  );
  // A number badge drops its icons even if they are given, since its circle has a fixed width.
  const icon = (name: IconName | undefined) =>
    name && appearance !== 'number' ? (
      <Icon name={name} size={sizeStyles[size].icon} color={styles.icon.color} />
    ) : null;

  return (
    <View style={[styles.container, style]}>
      {icon(iconLeft)}
      <AppText style={styles.label}>{label}</AppText>
      {icon(iconRight)}
    </View>
  );
});
