/*
 * Turns the look of a badge into its styles. `sizeStyles` gives the measures and `colorsOf` the
 * plate's colour with the role of its content. That role is a key into both the text and the icon
 * colours, so label and icons match.
 */
import { StyleSheet } from 'react-native';
import { type Hue, onHue } from '../theme/hues';
import { radius, size as sizes, spacing } from '../theme/measures';
import type { Theme } from '../theme/theme';
import { FAFontNames, FontSizes, typography } from '../theme/typography';

export interface BadgeLook {
  size: keyof typeof sizeStyles;
  variant: 'fill' | 'light' | 'text';
  /** A number stands in a small circle of its own size. */
  appearance: 'square' | 'rounded' | 'number';
  color: 'default' | Hue;
  disabled: boolean;
}

/**
 * `square` and `rounded` are looked up by the value of `appearance`, so these keys must keep the
 * same names. `icon` is also read directly by the badge component.
 */
export const sizeStyles = {
  md: {
    square: { paddingHorizontal: spacing.sds_6, borderRadius: radius.rounded4 },
    rounded: { paddingHorizontal: spacing.sds_8, borderRadius: radius.full },
    gap: spacing.sds_6,
    text: typography.Body_md,
    icon: sizes.sds_16,
  },
  sm: {
    square: { paddingHorizontal: spacing.sds_4, borderRadius: radius.rounded2 },
    rounded: { paddingHorizontal: spacing.sds_4, borderRadius: radius.full },
    gap: spacing.sds_4,
    text: typography.Body_sm,
    icon: 14,
  },
  xsm: {
    square: { paddingHorizontal: spacing.sds_2, borderRadius: radius.rounded2 },
    rounded: { paddingHorizontal: spacing.sds_4, borderRadius: radius.full },
    gap: spacing.sds_2,
    text: typography.Body_xsm,
    icon: sizes.sds_12,
  },
} as const;

const numberText = {
  fontSize: FontSizes.Size3,
  lineHeight: 16,
  fontFamily: FAFontNames.Regular,
  textAlignVertical: 'center',
} as const;

/**
 * An `sm` badge that is `rounded` gets the gap and padding of `sm` with full corners. For
 * `number`, `size` changes nothing here: circle and text are the same for `md` and `xsm`.
 */
export function createBadgeStyles(theme: Theme, look: BadgeLook) {
  const { gap, text, ...plates } = sizeStyles[look.size];
  const { background, content } = colorsOf(theme, look);
  // Made by the theme's `growWithText`, and used for both width and height so that the plate stays
  // round.
  const circle = theme.growWithText(sizes.sds_16);

  return StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      alignSelf: 'flex-end',
      backgroundColor: background,
      ...(look.appearance === 'number'
        ? { width: circle, height: circle, borderRadius: radius.full }
        : { gap, ...plates[look.appearance] }),
    },
    label: {
      ...(look.appearance === 'number' ? numberText : text),
      color: theme.color.text[content],
    },
    icon: { color: theme.color.icon[content] },
  });
}

/** The plate's colour, and the role of what stands on it: the same for text and icons. */
function colorsOf(
  { color: { bg } }: Theme,
  { variant, color, disabled }: BadgeLook,
): { background?: string; content: keyof Theme['color']['text'] & keyof Theme['color']['icon'] } {
  // Comes first, so a disabled badge loses its hue and its variant: even a `text` badge, which
  // otherwise has no plate, gets one.
  if (disabled) return { background: bg.disable, content: 'disable' };
  if (color === 'default') {
    return {
      fill: { background: bg.inverseSecondary, content: 'onInverse' as const },
      light: { background: bg.secondary, content: 'primary' as const },
      text: { content: 'primary' as const },
    }[variant];
  }
  // Names are put together from the hue: with `light`, a hue `x` takes the plate `xLight` and the
  // content role `onHue[x]` followed by `Light`. A new hue therefore needs these keys in the theme
  // as well.
  return {
    fill: { background: bg[color], content: onHue[color] },
    light: { background: bg[`${color}Light`], content: `${onHue[color]}Light` as const },
    text: { content: color },
  }[variant];
}
