/*
 * Works out the measures and colours of a button from its look. The size picks a row of a fixed
 * table, and `disabled` decides which of two functions picks the colours from the theme. Both
 * return the same shape, so the styles are built in one way for every look.
 */
import { StyleSheet } from 'react-native';
import { type Hue, onHue } from '../theme/hues';
import { radius, size as sizes, spacing } from '../theme/measures';
import type { Theme } from '../theme/theme';
import { typography } from '../theme/typography';

export type ButtonVariant =
  'primary' | 'secondary' | 'danger' | 'success' | 'neutral' | 'warning' | 'info';

export interface ButtonLook {
  variant: ButtonVariant;
  appearance: 'filled' | 'outline' | 'text' | 'ghost' | 'textAction';
  size: keyof typeof sizeStyles;
  /** A full button stretches across a column. */
  width: 'normal' | 'full';
  disabled: boolean;
}

/**
 * A missing background leaves the button clear, and a missing border also sets the border's width
 * to 0. `content` colours the title and the icons alike.
 */
interface ButtonColors {
  background?: string;
  content: string;
  border?: string;
}

/**
 * `AppButton` reads this table too, for the icon size and the touch area, so a change here reaches
 * beyond the styles.
 */
export const sizeStyles = {
  xlg: {
    height: sizes.sds_48,
    paddingHorizontal: spacing.sds_16,
    fontStyle: typography.Button_md,
    iconSize: sizes.sds_24,
    borderRadius: radius.rounded8,
  },
  lg: {
    height: sizes.sds_40,
    paddingHorizontal: spacing.sds_12,
    fontStyle: typography.Button_md,
    iconSize: sizes.sds_20,
    borderRadius: radius.rounded8,
  },
  md: {
    height: sizes.sds_32,
    paddingHorizontal: spacing.sds_8,
    fontStyle: typography.Button_sm,
    iconSize: sizes.sds_16,
    borderRadius: radius.rounded6,
  },
  sm: {
    height: sizes.sds_24,
    paddingHorizontal: spacing.sds_4,
    fontStyle: typography.Button_sm,
    iconSize: sizes.sds_16,
    borderRadius: radius.rounded4,
  },
} as const;

/**
 * The result depends on the theme and the look alone. The `icon` entry only carries a colour for
 * the caller to read.
 */
export function createButtonStyles(theme: Theme, look: ButtonLook) {
  const { height, paddingHorizontal, fontStyle, iconSize, borderRadius } = sizeStyles[look.size];
  const { background, content, border } = look.disabled
    ? disabledColors(theme, look)
    : enabledColors(theme, look);

  // The height is fixed, so a border takes its room from inside the button. `flex-start` keeps a
  // normal button as wide as its content, while `auto` leaves a full one to its parent's
  // alignment. The shrinking container and text keep a long title within the maximum width.
  return StyleSheet.create({
    wrapper: {
      height,
      maxWidth: '100%',
      paddingHorizontal,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: look.width === 'full' ? 'auto' : 'flex-start',
      backgroundColor: background,
      borderColor: border,
      borderWidth: border ? theme.border.border_size_1 : 0,
      borderRadius,
    },
    container: {
      flexShrink: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
    },
    componentLeft: { ...customViewBox, marginRight: spacing.sds_1 },
    componentRight: { ...customViewBox, marginLeft: spacing.sds_1 },
    imageRight: { width: iconSize, height: iconSize },
    icon: { color: content },
    text: {
      ...fontStyle,
      flexShrink: 1,
      color: content,
      marginHorizontal: spacing.sds_6,
      textAlignVertical: 'center',
    },
  });
}

/**
 * The same box for every button size. It may stand below the function that spreads it, since that
 * runs only once the module has loaded.
 */
const customViewBox = {
  width: sizes.sds_24,
  height: sizes.sds_24,
  alignItems: 'center',
  justifyContent: 'center',
} as const;

/**
 * `satisfies` demands a hue for each variant but neutral, yet keeps the exact names, from which
 * the theme's keys are put together below.
 */
const HUE_OF_VARIANT = {
  primary: 'brand',
  secondary: 'accent',
  danger: 'danger',
  success: 'success',
  warning: 'warning',
  info: 'info',
} as const satisfies Record<Exclude<ButtonVariant, 'neutral'>, Hue>;

function enabledColors({ color }: Theme, { variant, appearance }: ButtonLook): ButtonColors {
  const { bg, text, icon, border } = color;
  // Neutral has no hue, so it must be dealt with first; after this return the variant is sure to
  // be found in the table.
  if (variant === 'neutral') {
    return {
      filled: { background: bg.inverseTertiary, content: text.onInverse },
      outline: { content: text.primary, border: icon.primary },
      text: { content: text.primary },
      ghost: { background: bg.secondary, content: text.secondary },
      textAction: { content: text.tertiary },
    }[appearance];
  }

  // Danger, for example, gives the hue `danger`: its outline takes `text.danger` and
  // `border.danger`, and its ghost lies on `bg.dangerLight`. A new hue therefore needs the plain
  // and the `Light` colours in the theme.
  const hue = HUE_OF_VARIANT[variant];
  return {
    filled: { background: bg[hue], content: text[onHue[hue]] },
    outline: { content: text[hue], border: border[hue] },
    text: { content: text[hue] },
    ghost: { background: bg[`${hue}Light`], content: text[`${onHue[hue]}Light`] },
    textAction: { content: text[hue] },
  }[appearance];
}

/**
 * Disabled buttons of one appearance look the same whatever their variant, but for the filled
 * primary one, which keeps the text colour meant for the brand.
 */
function disabledColors({ color }: Theme, { variant, appearance }: ButtonLook): ButtonColors {
  const { bg, text, border } = color;
  const isPrimaryFilled = variant === 'primary' && appearance === 'filled';
  // `text` and `textAction` get neither background nor border, just as when they are enabled.
  return {
    background: appearance === 'filled' || appearance === 'ghost' ? bg.disable : undefined,
    content: isPrimaryFilled ? text.onBrand : text.disable,
    border: appearance === 'outline' ? border.disable : undefined,
  };
}
