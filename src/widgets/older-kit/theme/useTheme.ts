/*
 * Derives the older kit's theme, and styles made from it, from the design system's current theme
 * through `stylesOf`.
 */
import { useTheme as useKitTheme } from 'design-system';
import { stylesOf } from 'design-system/foundation';
import { type AppTheme, createAppTheme } from './appTheme';

export const useTheme = (): AppTheme => stylesOf(createAppTheme, useKitTheme());

export const useStyledTheme = <Styles>(createStyles: (theme: AppTheme) => Styles): Styles =>
  stylesOf(createStyles, useTheme());
