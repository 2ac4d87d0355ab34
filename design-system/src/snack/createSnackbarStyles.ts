/*
 * Turns a snack variant into theme colours and builds the style sheet from them.
 * `getVariantColors` picks the four colours that differ between variants, and
 * `createSnackbarStyles` sets them into a layout that is the same for all. `BUTTON_VARIANTS` gives
 * the matching look for the action button.
 */
import { StyleSheet } from 'react-native';
import type { ButtonVariant } from '../button/createButtonStyles';
import { onHue } from '../theme/hues';
import type { Theme } from '../theme/theme';
import type { SnackVariant } from './snackService';

/**
 * `satisfies` makes a missing variant a type error, while `as const` keeps the exact button names.
 */
export const BUTTON_VARIANTS = {
  default: 'neutral',
  info: 'primary',
  success: 'success',
  error: 'danger',
  warning: 'warning',
  primary: 'primary',
} as const satisfies Record<SnackVariant, ButtonVariant>;

/**
 * Has no 'default', which takes the inverse colours instead of a hue.
 */
const HUES = {
  info: 'info',
  success: 'success',
  error: 'danger',
  warning: 'warning',
  primary: 'brand',
} as const;

function getVariantColors({ color }: Theme, variant: SnackVariant) {
  const { bg, text, icon } = color;
  if (variant === 'default') {
    return {
      box: bg.inverseSecondary,
      text: text.onInverse,
      icon: icon.onInverse,
      countdown: bg.secondaryHover,
    };
  }
  // The return above has ruled out 'default', so the lookup type-checks. For 'error' the hue is
  // 'danger' and the box takes `bg.dangerLight`.
  const hue = HUES[variant];
  return {
    box: bg[`${hue}Light`],
    text: text[`${onHue[hue]}Light`],
    icon: icon[hue],
    countdown: bg[hue],
  };
}

export function createSnackbarStyles(theme: Theme, variant: SnackVariant) {
  const { spacing, radius } = theme;
  const colors = getVariantColors(theme, variant);
  // `overflow: 'hidden'` cuts the countdown line to the rounded corners, and its `transformOrigin`
  // makes it shrink towards the right.
  return StyleSheet.create({
    box: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: spacing.sds_16,
      paddingHorizontal: spacing.sds_16,
      paddingVertical: spacing.sds_12,
      borderRadius: radius.rounded8,
      overflow: 'hidden',
      backgroundColor: colors.box,
    },
    buttons: { flexDirection: 'row', alignItems: 'center', gap: spacing.sds_8 },
    action: { marginRight: spacing.sds_4 },
    message: {
      flex: 1,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'flex-end',
      gap: spacing.sds_8,
    },
    text: { flexShrink: 1, color: colors.text },
    icon: { color: colors.icon },
    countdown: {
      position: 'absolute',
      left: 0,
      right: 0,
      bottom: 0,
      height: 3,
      transformOrigin: 'right',
      backgroundColor: colors.countdown,
    },
  });
}
