import { stylesOf } from 'design-system/foundation';
import { use } from 'react';
import { type AppTheme, darkTheme, lightTheme } from './appTheme';
import { ThemeContext } from './ThemeProvider';

export const useTheme = (): AppTheme =>
  use(ThemeContext).theme === 'light' ? lightTheme : darkTheme;

export const useStyledTheme = <Styles>(createStyles: (theme: AppTheme) => Styles): Styles =>
  stylesOf(createStyles, useTheme());
