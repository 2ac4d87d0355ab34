/*
 * Builds the two themes and brings the current one to components through a context. The provider
 * picks a theme by name and adds the text scaling for the phone's present font scale; `useTheme`
 * returns the result, and `useStyledTheme` hands it to `stylesOf`, which keeps styles by theme
 * object and factory. Both hooks throw without a provider above them.
 */
import { createContext, type ReactNode, use } from 'react';
import { useWindowDimensions } from 'react-native';
import { createTextScale } from '../text/textScale';
import { type ColorRoles, colorDark, colorLight } from './colorRoles';
import { border, radius, size, spacing } from './measures';
import { palette } from './palette';
import { shadow } from './shadow';
import { stylesOf } from './stylesOf';
import { typography } from './typography';

const sharedTokens = {
  palette,
  spacing,
  border,
  size,
  radius,
  shadow,
  typography,
  ...createTextScale(1),
};

export type ThemeName = 'light' | 'dark';
export type Theme = typeof sharedTokens & { name: ThemeName; color: ColorRoles };

export const lightTheme: Theme = { ...sharedTokens, name: 'light', color: colorLight };
export const darkTheme: Theme = { ...lightTheme, name: 'dark', color: colorDark };

const ThemeContext = createContext<Theme | undefined>(undefined);

interface ThemeProviderProps {
  theme: ThemeName;
  children?: ReactNode;
}

export function ThemeProvider({ theme: name, children }: ThemeProviderProps) {
  // The hook renders the provider again when the font scale changes, so texts follow the setting
  // while the app is open.
  const { fontScale } = useWindowDimensions();
  // The scaling is spread last to replace the functions that the shared tokens made for a scale of
  // 1, which leave a text's style untouched.
  const theme = {
    ...(name === 'light' ? lightTheme : darkTheme),
    ...createTextScale(fontScale),
  };
  return <ThemeContext value={theme}>{children}</ThemeContext>;
}

export const useTheme = (): Theme => useCurrentTheme('useTheme');

export function useStyledTheme<Styles>(createStyles: (theme: Theme) => Styles): Styles {
  return stylesOf(createStyles, useCurrentTheme('useStyledTheme'));
}

function useCurrentTheme(hookName: string): Theme {
  const theme = use(ThemeContext);
  if (!theme) throw new Error(`${hookName} must be used within a ThemeProvider`);
  return theme;
}
