import type { Theme } from 'design-system';
import { createColors } from './color';
import { palette } from './palette';
import { radii } from './radii';
import { shadow } from './shadow';
import { spacing } from './spacing';
import { typography } from './typography';

const size = { sizeBorder0: 0, sizeBorder1: 1, sizeBorder2: 2, sizeBorder4: 4 };

/** The older kit's theme goes with the design system's: its name and the size of its letters are the same. */
export const createAppTheme = ({ name, growWithText, scaleText }: Theme) => ({
  name,
  growWithText,
  scaleText,
  radii,
  palette,
  color: createColors(name),
  spacing,
  size,
  shadow,
  typography,
});

export type AppTheme = ReturnType<typeof createAppTheme>;
