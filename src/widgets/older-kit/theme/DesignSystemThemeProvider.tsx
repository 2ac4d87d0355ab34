/*
 * Hands the older kit's theme name to the design system's provider, so that a toggle reaches both.
 */
import { ThemeProvider } from 'design-system';
import { type ReactNode, use } from 'react';
import { ThemeContext } from './ThemeProvider';

export function DesignSystemThemeProvider({ children }: { children?: ReactNode }) {
  return <ThemeProvider theme={use(ThemeContext).theme}>{children}</ThemeProvider>;
}
