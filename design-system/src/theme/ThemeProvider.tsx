/*
 * Passes the name of the chosen theme down through a context, and the hooks turn it into
 * `lightTheme` or `darkTheme`. Those are fixed objects, so `stylesOf` can find the styles it has
 * already made for them.
 */
import { createContext, type ReactNode, use } from 'react';
import { stylesOf } from './stylesOf';
import { darkTheme, lightTheme, type Theme, type ThemeName } from './theme';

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

/**
 * Takes the caller's name so that the error tells which hook ran outside a provider.
 */
function useCurrentTheme(hookName: string): Theme {
  const context = use(ThemeContext);
  if (!context) throw new Error(`${hookName} must be used within a ThemeProvider`);
  return context.theme === 'light' ? lightTheme : darkTheme;
}
