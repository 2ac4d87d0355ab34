import { createColors } from './color';
import { palette } from './palette';
import { radii } from './radii';
import { shadow } from './shadow';
import { spacing } from './spacing';
import { typography } from './typography';

const size = { sizeBorder0: 0, sizeBorder1: 1, sizeBorder2: 2, sizeBorder4: 4 };

const createAppTheme = (name: 'light' | 'dark') => ({
  name,
  radii,
  palette,
  color: createColors(name),
  spacing,
  size,
  shadow,
  typography,
});

export type AppTheme = ReturnType<typeof createAppTheme>;

export const lightTheme = createAppTheme('light');
export const darkTheme = createAppTheme('dark');
