/*
 * Turns a button's size, variant, appearance and disabled state into its container style and icon
 * colour. `IconButton` reads `sizeStyles` as well, for the icon's size and the touch area, so both
 * work from the same measures.
 */
import { StyleSheet } from 'react-native';
import { type Hue, onHue } from '../theme/hues';
import { radius, size as sizes } from '../theme/measures';
import type { Theme } from '../theme/theme';

export interface IconButtonLook {
  size: keyof typeof sizeStyles;
  variant: 'neutral' | Hue;
  appearance: 'default' | 'light' | 'outline';
  disabled: boolean;
}

/**
 * Its keys are the allowed sizes, so an entry added here widens `IconButtonLook` too.
 */
export const sizeStyles = {
  lg: { box: sizes.sds_48, icon: sizes.sds_24, borderRadius: radius.rounded8 },
  md: { box: sizes.sds_40, icon: sizes.sds_20, borderRadius: radius.rounded6 },
  sm: { box: sizes.sds_32, icon: sizes.sds_16, borderRadius: radius.rounded4 },
} as const;

export function createIconButtonStyles(theme: Theme, look: IconButtonLook) {
  const { box, borderRadius } = sizeStyles[look.size];
  const { background, icon, border } = colorsOf(theme, look);
  const isLight = look.appearance === 'light';
  const isOutline = look.appearance === 'outline';

  // Only `light` is filled and only `outline` has a visible border; `default` shows the bare icon,
  // though its border colour is set.
  return StyleSheet.create({
    container: {
      width: box,
      height: box,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isLight ? background : undefined,
      borderColor: border,
      borderWidth: isOutline ? theme.border.border_size_1 : 0,
      borderRadius,
    },
    icon: { color: icon },
  });
}

function colorsOf({ color }: Theme, { variant, appearance, disabled }: IconButtonLook) {
  const { bg, icon, border } = color;
  // Checked first, so a disabled button looks the same in every variant.
  if (disabled) return { background: bg.disable, icon: icon.disable, border: border.disable };
  if (variant === 'neutral') {
    return { background: bg.secondary, icon: icon.secondary, border: border.default };
  }
  return {
    background: bg[`${variant}Light`],
    icon: icon[appearance === 'light' ? (`${onHue[variant]}Light` as const) : variant],
    border: border[variant],
  };
}
