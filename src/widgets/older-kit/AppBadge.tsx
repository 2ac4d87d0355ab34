/*
 * Draws a one-line label on a coloured ground, with an optional icon on either side, and becomes a
 * button only when it gets `onPress`. Colours come as names and are looked up directly in
 * `palette`, not through a theme hook. Later styles win, so shape gives way to size, and
 * `customStyle` overrides them all.
 */
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { Icon, type IconName } from './Icon';
import { NativeAppText } from './NativeAppText';
import { type PaletteName, palette } from './theme/palette';
import { radii } from './theme/radii';
import { spacing } from './theme/spacing';
import type { TextVariant } from './theme/typography';

interface AppBadgeProps {
  title?: string;
  color?: PaletteName;
  textColor?: PaletteName;
  textVariant?: TextVariant;
  /** A badge without it has no border. */
  colorBorder?: PaletteName;
  variant?: 'Round' | 'Square';
  /**
   * The middle size adds no style and keeps the padding of `badge`. A small round badge shrinks
   * both ways, a small square one only in height, and a large one only grows wider.
   */
  size?: 'sm' | 'md' | 'lg';
  iconLeft?: IconName;
  iconRight?: IconName;
  iconColor?: PaletteName;
  customStyle?: StyleProp<ViewStyle>;
  onPress?: () => void;
}

/**
 * `iconColor` falls back to `textColor`, so `textColor` must stay before it in this list.
 */
export function AppBadge({
  title = '',
  color = 'primary01',
  textColor = 'primary07',
  textVariant = 'Body01',
  colorBorder,
  variant = 'Round',
  size = 'md',
  iconLeft,
  iconRight,
  iconColor = textColor,
  customStyle,
  onPress,
}: AppBadgeProps) {
  const icon = { size: spacing.sizeSpacing3, color: palette[iconColor] };
  return (
    <TouchableOpacity
      testID="badgeContainer"
      accessibilityRole={onPress && 'button'}
      disabled={!onPress}
      activeOpacity={0.75}
      onPress={onPress}
      style={[
        styles.badge,
        variant === 'Round' ? styles.round : styles.square,
        size === 'sm' && (variant === 'Round' ? styles.smallRound : styles.smallSquare),
        size === 'lg' && styles.large,
        { backgroundColor: palette[color] },
        colorBorder && { borderWidth: 1, borderColor: palette[colorBorder] },
        customStyle,
      ]}
    >
      {iconLeft && <Icon {...icon} name={iconLeft} customStyle={styles.iconLeft} />}
      <NativeAppText
        variant={textVariant}
        color={palette[textColor]}
        numberOfLines={1}
        forcePersianNumbers
        style={styles.label}
      >
        {title}
      </NativeAppText>
      {iconRight && <Icon {...icon} name={iconRight} customStyle={styles.iconRight} />}
    </TouchableOpacity>
  );
}

/**
 * The badge is never wider than its parent and the label may shrink, so a long title is cut short
 * and the icons keep their room.
 */
const styles = StyleSheet.create({
  badge: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    alignSelf: 'flex-end',
    maxWidth: '100%',
    paddingHorizontal: spacing.sizeSpacing3,
    paddingVertical: spacing.sizeSpacing2,
  },
  label: { flexShrink: 1 },
  round: { borderRadius: radii.sizeRadiiFull },
  square: { borderRadius: radii.sizeRadiiMd },
  smallRound: { paddingHorizontal: spacing.sizeSpacing2, paddingVertical: spacing.sizeSpacing1 },
  smallSquare: { paddingVertical: spacing.sizeSpacing1 },
  large: { paddingHorizontal: spacing.sizeSpacing6 },
  iconLeft: { marginRight: spacing.sizeSpacing3 },
  iconRight: { marginLeft: spacing.sizeSpacing1 },
});
