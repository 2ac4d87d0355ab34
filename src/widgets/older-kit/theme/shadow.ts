/*
 * Builds the older kit's shadows as style objects that carry both the `shadow…` fields and
 * Android's `elevation`. They fall straight down, since only the height of the offset varies.
 */
import type { ViewStyle } from 'react-native';
import { palette } from './palette';

/**
 * The colour comes last because only `shadow_xl` gives its own.
 */
const shadowOf = (
  height: number,
  shadowOpacity: number,
  shadowRadius: number,
  elevation: number,
  shadowColor = palette.zinc06,
): ViewStyle => ({
  shadowColor,
  shadowOffset: { width: 0, height },
  shadowOpacity,
  shadowRadius,
  elevation,
});

export const shadow = {
  shadow_sm: shadowOf(1, 0.16, 1.51, 2),
  shadow_sm2: shadowOf(1, 0.15, 1, 1),
  shadow: shadowOf(2, 0.17, 2.54, 3),
  shadow_md: shadowOf(3, 0.17, 3.05, 4),
  shadow_lg: shadowOf(3, 0.18, 4.59, 5),
  shadow_xl: shadowOf(4, 0.19, 5.62, 6, 'rgba(0, 0, 0, 0.08)'),
};
