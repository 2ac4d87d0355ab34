/*
 * Turns the look that the tabs of a bar share, plus the active and disabled state of one tab, into
 * a React Native style sheet. Padding, gap and letter size come from the entry of `sizeConfigs`
 * for the size, colours and corner radius from the tabs theme. The side of the indicator is
 * settled first, since both the square corners and the place of the indicator itself follow from
 * it.
 */
import { StyleSheet } from 'react-native';
import { FontSizes } from '../theme/typography';
import type { TabsTheme } from './tabsTheme';

/** What all tabs of a bar have in common. */
export interface TabsLook {
  size: keyof typeof sizeConfigs;
  variant: 'fit' | 'rect';
  orientation: 'horizontal' | 'vertical';
  isRTL: boolean;
  showsIndicator: boolean;
  tabsTheme: TabsTheme;
  badgeHeight: number;
}

/**
 * Its keys are the sizes that `TabsLook` accepts, and the same key looks up `radius` in the tabs
 * theme, so a new size needs an entry in both.
 */
export const sizeConfigs = {
  sm: { iconSize: 16, fontSize: FontSizes.Size4, vertical: 8, horizontal: 10, gap: 6 },
  md: { iconSize: 20, fontSize: FontSizes.Size5, vertical: 12, horizontal: 12, gap: 8 },
  lg: { iconSize: 20, fontSize: FontSizes.Size6, vertical: 12, horizontal: 16, gap: 10 },
} as const;

const INDICATOR_THICKNESS = 2;

export function createTabStyles(look: TabsLook, isActive: boolean, isDisabled: boolean) {
  const { colors, radius } = look.tabsTheme;
  const { fontSize, vertical, horizontal, gap } = sizeConfigs[look.size];
  const isVertical = look.orientation === 'vertical';
  // Serves twice: as the style key that pins the indicator to its edge, and in `cornerBetween`. In
  // a horizontal `md` bar with an indicator both bottom corners get 0 and both top ones
  // `radius.md`; in a vertical bar that runs from the left, the two left corners get 0.
  const indicatorSide = isVertical ? (look.isRTL ? 'right' : 'left') : 'bottom';

  // Active wins over disabled: a tab that is both keeps the primary colour, and only the
  // container's opacity of 0.5 shows that it is disabled.
  const colorOr = (idleColor: string) => {
    if (isActive) return colors.primary;
    return isDisabled ? colors.disabled : idleColor;
  };
  /** Square beside the indicator. */
  const cornerBetween = (...sides: string[]) =>
    look.showsIndicator && sides.includes(indicatorSide) ? 0 : radius[look.size];

  return StyleSheet.create({
    container: {
      alignItems: 'center',
      justifyContent: 'center',
      paddingVertical: vertical,
      paddingHorizontal: horizontal,
      opacity: isDisabled ? 0.5 : 1,
    },
    pressed: { opacity: 0.7 },
    rect: {
      minWidth: isVertical ? undefined : 80,
      minHeight: isVertical ? 48 : undefined,
      backgroundColor: isActive ? colors.activeSurface : undefined,
      borderTopLeftRadius: cornerBetween('top', 'left'),
      borderTopRightRadius: cornerBetween('top', 'right'),
      borderBottomLeftRadius: cornerBetween('bottom', 'left'),
      borderBottomRightRadius: cornerBetween('bottom', 'right'),
    },
    content: { flexDirection: isVertical ? 'column' : 'row', alignItems: 'center', gap },
    icon: { color: colorOr(colors.mutedText) },
    label: { fontSize, color: colorOr(colors.text) },
    badge: {
      minWidth: look.badgeHeight,
      height: look.badgeHeight,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 4,
      backgroundColor: colors.primary,
      borderRadius: look.badgeHeight / 2,
    },
    badgeText: { fontSize: 10, lineHeight: 22, color: colors.surface },
    indicator: {
      position: 'absolute',
      [indicatorSide]: 0,
      ...(isVertical
        ? { top: 0, bottom: 0, width: INDICATOR_THICKNESS }
        : { left: 0, right: 0, height: INDICATOR_THICKNESS }),
      backgroundColor: colors.primary,
    },
  });
}
