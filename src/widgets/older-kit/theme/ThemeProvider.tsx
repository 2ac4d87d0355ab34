import { createContext, type ReactNode, useState } from 'react';
import { storage } from '#/core/storage';

type ThemeName = 'light' | 'dark';

interface ThemeState {
  theme: ThemeName;
  toggleTheme: () => void;
}

/** Any stored name but "light" is dark, in both kits. */
export const initialState: Pick<ThemeState, 'theme'> = {
  theme: storage.getCurrentTheme() === 'light' ? 'light' : 'dark',
};

export const ThemeContext = createContext<ThemeState>({
  ...initialState,
  toggleTheme() {
    throw new Error('Not Implemented');
  },
});
ThemeContext.displayName = 'ThemeContext';

/** Holds the one theme name of the app, which both kits follow. */
export function ThemeProvider({ children }: { children?: ReactNode }) {
  const [theme, setTheme] = useState(initialState.theme);
  const toggleTheme = () => setTheme((current) => (current === 'light' ? 'dark' : 'light'));
  return <ThemeContext value={{ theme, toggleTheme }}>{children}</ThemeContext>;
}
