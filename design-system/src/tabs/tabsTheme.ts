import type { Theme } from '../theme/theme';

export interface TabsTheme {
  colors: {
    /** Of the active label and icons, the indicator and the badges. */
    primary: string;
    text: string;
    mutedText: string;
    /** Kept for the caller's own parts; no part of the bar draws it. */
    border: string;
    surface: string;
    activeSurface: string;
    disabled: string;
  };
  radius: Record<'sm' | 'md' | 'lg', number>;
}

export type TabsThemeChanges = { [Group in keyof TabsTheme]?: Partial<TabsTheme[Group]> };

export function mergeTabsTheme(
  { color, radius }: Theme,
  changes: TabsThemeChanges = {},
): TabsTheme {
  return {
    colors: {
      primary: color.text.brand,
      text: color.text.primary,
      mutedText: color.text.secondary,
      border: color.border.default,
      surface: color.bg.primary,
      activeSurface: color.bg.brandLight,
      disabled: color.text.disable,
      ...changes.colors,
    },
    radius: { sm: radius.rounded4, md: radius.rounded6, lg: radius.rounded8, ...changes.radius },
  };
}
