import { createContext, type ReactNode, use } from 'react';
import { type ColorRoles, colorDark, colorLight } from './colorRoles';
import { border, radius, size, spacing } from './measures';
import { palette } from './palette';
import { shadow } from './shadow';
import { stylesOf } from './stylesOf';
import { typography } from './typography';

const sharedTokens = { palette, spacing, border, size, radius, shadow, typography };

export type ThemeName = 'light' | 'dark';
export type Theme = typeof sharedTokens & { name: ThemeName; color: ColorRoles };

export const lightTheme: Theme = { ...sharedTokens, name: 'light', color: colorLight };
export const darkTheme: Theme = { ...lightTheme, name: 'dark', color: colorDark };

const ThemeContext = createContext<{ theme: ThemeName } | undefined>(undefined);

interface ThemeProviderProps {
  theme: ThemeName;
  children?: ReactNode;
}

export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  return <ThemeContext value={{ theme }}>{children}</ThemeContext>;
}

export const useTheme = (): Theme => useCurrentTheme('useTheme');

export function useStyledTheme<Styles>(createStyles: (theme: Theme) => Styles): Styles {
  return stylesOf(createStyles, useCurrentTheme('useStyledTheme'));
}

function useCurrentTheme(hookName: string): Theme {
  const context = use(ThemeContext);
  if (!context) throw new Error(`${hookName} must be used within a ThemeProvider`);
  return context.theme === 'light' ? lightTheme : darkTheme;
}
