/*
 * Draws a labelled plate that can be pressed, switched on and off, or merely shown. The measures
 * of a size and the colours of a look meet in createChipStyles, and the finished label colour then
 * goes on to the icons and the spinner. pressOf turns progress and disabling into props of the
 * outer touchable, while the left icon may take presses of its own. The chip keeps no state: a
 * press looks the same afterwards until the owner passes new props.
 */
import { memo } from 'react';
import { type StyleProp, StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import { buttonRole } from '../button/buttonRole';
import { pressOf } from '../button/pressOf';
import { Spinner } from '../button/Spinner';
import Icon, { type IconName } from '../icon/Icon';
import { AppText } from '../text/AppText';
import { radius } from '../theme/measures';
import { type Theme, useStyledTheme } from '../theme/theme';
import { touchSlop } from '../touchSlop';
import { type ChipLook, chipColors } from './chipColors';

/**
 * The keys are also the allowed sizes, since ChipSize is taken from them. "as const" keeps the
 * text values literal, so that they fit the variants of AppText.
 */
const sizeStyles = {
  lg: { height: 40, padding: 10, cornerRadius: 8, text: 'Body_md', iconSize: 20, labelMargin: 6 },
  md: { height: 32, padding: 8, cornerRadius: 6, text: 'Body_sm', iconSize: 16, labelMargin: 4 },
  sm: { height: 24, padding: 6, cornerRadius: 4, text: 'Body_xsm', iconSize: 12, labelMargin: 2 },
} as const;

type ChipSize = keyof typeof sizeStyles;
type ChipType = 'square' | 'rounded';

export interface ChipProps extends Partial<ChipLook> {
  label?: string;
  size?: ChipSize;
  type?: ChipType;
  /** Of a chip that switches something on and off: whether it is on. */
  selected?: boolean;
  /** Shows a spinner in place of the left icon, and takes no presses. */
  inProgress?: boolean;
  iconLeft?: IconName;
  iconRight?: IconName;
  onPress?: () => void;
  /** The left icon then takes its presses itself, also those of a disabled chip. */
  onLeftIconPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const Chip = memo(function Chip({
  label,
  size = 'md',
  type = 'square',
  variant = 'fill',
  color = 'brand',
  selected,
  disabled = false,
  inProgress = false,
  iconLeft,
  iconRight,
  onPress,
  onLeftIconPress,
  style,
}: ChipProps) {
  // The optional selected becomes a plain boolean here, because ChipLook wants one; buttonRole
  // below still gets the undefined that tells a plain button from a switching one.
  const styles = useStyledTheme((theme) =>
    createChipStyles(theme, size, type, { variant, color, selected: !!selected, disabled }),
  );
  const { height, text, iconSize } = sizeStyles[size];
  // The colour is read back from the finished styles, so icons, spinner and label cannot drift
  // apart when the look changes.
  const icon = { size: iconSize, color: styles.label.color };

  // With a handler the icon becomes a touchable inside the chip's touchable. The inner one answers
  // the touch, so onPress stays silent, and a disabled chip does not hold it back. While in
  // progress the icon is not drawn, so this handler cannot be reached either.
  const leftIcon = (name: IconName) =>
    onLeftIconPress ? (
      <TouchableOpacity
        accessibilityLabel={label}
        activeOpacity={0.8}
        hitSlop={10}
        onPress={onLeftIconPress}
      >
        <Icon {...icon} name={name} />
      </TouchableOpacity>
    ) : (
      <Icon {...icon} name={name} />
    );

  // Without onPress the chip is a mere label: no button role, no focus and no fading under a
  // finger. The spinner is 8 smaller than the icon it replaces, so a medium chip shows one of 16 -
  // 8 = 8. The owner's style comes last and wins over the chip's own.
  return (
    <TouchableOpacity
      {...(onPress && buttonRole(selected))}
      {...pressOf({
        accessibilityLabel: label,
        inProgress,
        disabled,
        activeOpacity: onPress ? 0.8 : 1,
        onPress,
      })}
      focusable={!!onPress}
      hitSlop={touchSlop(height)}
      style={[styles.chip, style]}
    >
      {iconLeft && !inProgress && leftIcon(iconLeft)}
      {inProgress && <Spinner {...icon} size={iconSize - 8} />}
      <AppText
        variant={text}
        numberOfLines={1}
        adjustsFontSizeToFit={size !== 'sm'}
        style={styles.label}
      >
        {label}
      </AppText>
      {iconRight && <Icon {...icon} name={iconRight} />}
    </TouchableOpacity>
  );
});

function createChipStyles(theme: Theme, size: ChipSize, type: ChipType, look: ChipLook) {
  const { height, padding, cornerRadius, labelMargin } = sizeStyles[size];
  const { background, content, border } = chipColors(theme, look);
  const isRounded = type === 'rounded';

  // The height is a minimum, so larger text can stretch the plate. Rounded ends need 2 more
  // padding on each side: a medium chip gets 8 + 2 = 10. Colours may come with a border for any
  // variant, but its width is 0 unless the chip is outlined.
  return StyleSheet.create({
    chip: {
      minHeight: height,
      // A long label is cut at the edge of the row, not at that of the screen.
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: isRounded ? padding + 2 : padding,
      backgroundColor: background,
      borderWidth: look.variant === 'outline' ? 1 : 0,
      borderColor: border,
      borderRadius: isRounded ? radius.full : cornerRadius,
    },
    label: {
      flexShrink: 1,
      marginLeft: labelMargin + 2,
      marginRight: labelMargin,
      color: content,
    },
  });
}
