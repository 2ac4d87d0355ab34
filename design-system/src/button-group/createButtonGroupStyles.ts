/*
 * Turns size, variant and direction into the styles of a button group. Measures come from a fixed
 * table and colours from the theme; both are looked up by name and merged into one sheet that the
 * group and its buttons share.
 */
import { StyleSheet } from 'react-native';
import type { Theme } from '../theme/theme';

/**
 * The height is a minimum, borne out by padding and line: in `lg` 10 + 24 + 10 = 44, in `md` 8 +
 * 20 + 8 = 36. In `sm` 6 + 18 + 6 makes only 30, so there the minimum of 32 decides.
 */
export const sizeStyles = {
  lg: {
    height: 44,
    horizontal: 16,
    vertical: 10,
    icon: 20,
    fontSize: 16,
    lineHeight: 24,
    gap: 6,
    corner: 8,
  },
  md: {
    height: 36,
    horizontal: 12,
    vertical: 8,
    icon: 20,
    fontSize: 14,
    lineHeight: 20,
    gap: 6,
    corner: 8,
  },
  sm: {
    height: 32,
    horizontal: 8,
    vertical: 6,
    icon: 16,
    fontSize: 12,
    lineHeight: 18,
    gap: 4,
    corner: 6,
  },
} as const;

/**
 * Taken from the table, so a size added there is accepted by the props as well.
 */
export type ButtonGroupSize = keyof typeof sizeStyles;
export type ButtonGroupVariant = 'fill' | 'outline' | 'neutral';
export type ButtonGroupStyles = ReturnType<typeof createButtonGroupStyles>;

export function createButtonGroupStyles(
  theme: Theme,
  size: ButtonGroupSize,
  variant: ButtonGroupVariant,
  rtl: boolean,
) {
  const { typography } = theme;
  const { height, horizontal, vertical, fontSize, lineHeight, gap, corner } = sizeStyles[size];
  const colors = colorsOf(theme)[variant];
  const flexDirection = rtl ? 'row-reverse' : 'row';

  // The container's border lies outside the buttons' height, so an `lg` group is 44 + 2 = 46 high.
  // In the label, size and line height must follow the spread typography, or its own values would
  // win.
  return StyleSheet.create({
    container: {
      flexDirection,
      alignItems: 'stretch',
      alignSelf: 'flex-start',
      overflow: 'hidden',
      backgroundColor: colors.background,
      borderWidth: 1,
      borderColor: colors.border,
      borderRadius: corner,
    },
    button: {
      flexDirection,
      alignItems: 'center',
      justifyContent: 'center',
      gap,
      minHeight: height,
      paddingHorizontal: horizontal,
      paddingVertical: vertical,
      backgroundColor: colors.background,
    },
    selected: { backgroundColor: colors.selected },
    pressed: { opacity: variant === 'fill' ? 0.85 : 0.7 },
    disabled: { opacity: 0.5 },
    divider: { width: 1, backgroundColor: colors.border },
    label: { ...typography.Button_md, fontSize, lineHeight, color: colors.label },
    icon: { width: sizeStyles[size].icon, color: colors.icon },
  });
}

/**
 * Each variant needs the same five keys, since the styles read them without a fallback.
 */
const colorsOf = ({ color: { bg, text, icon, border } }: Theme) => ({
  fill: {
    background: bg.brand,
    selected: bg.brandSelect,
    border: border.brandSelect,
    label: text.onBrand,
    icon: icon.onBrand,
  },
  outline: {
    background: bg.primary,
    selected: bg.brandLight,
    border: border.brand,
    label: text.brand,
    icon: icon.brand,
  },
  neutral: {
    background: bg.primary,
    selected: bg.secondarySelect,
    border: border.default,
    label: text.primary,
    icon: icon.primary,
  },
});
