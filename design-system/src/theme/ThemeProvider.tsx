import { createContext, type ReactNode, use } from 'react';
import { darkTheme, lightTheme, type Theme, type ThemeName } from './theme';

type StyleFactory<Styles> = (theme: Theme) => Styles;

const ThemeContext = createContext<{ theme: ThemeName } | undefined>(undefined);

interface ThemeProviderProps {
  theme: ThemeName;
  children?: ReactNode;
}

export function ThemeProvider({ theme, children }: ThemeProviderProps) {
  return <ThemeContext value={{ theme }}>{children}</ThemeContext>;
}

export const useTheme = (): Theme => useCurrentTheme('useTheme');

/** The styles that a factory makes of the current theme: made once for each theme, however many draw with them. */
export function useStyledTheme<Styles>(createStyles: StyleFactory<Styles>): Styles {
  return stylesOf(createStyles, useCurrentTheme('useStyledTheme'));
}

function useCurrentTheme(hookName: string): Theme {
  const context = use(ThemeContext);
  if (!context) throw new Error(`${hookName} must be used within a ThemeProvider`);
  return context.theme === 'light' ? lightTheme : darkTheme;
}

const madeStyles = {
  light: new WeakMap<StyleFactory<unknown>, unknown>(),
  dark: new WeakMap<StyleFactory<unknown>, unknown>(),
};

function stylesOf<Styles>(createStyles: StyleFactory<Styles>, theme: Theme): Styles {
  const made = madeStyles[theme.name];
  if (!made.has(createStyles)) made.set(createStyles, createStyles(theme));
  return made.get(createStyles) as Styles;
}
