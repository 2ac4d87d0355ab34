/*
 * Joins the tokens that are the same in both modes with the colours of each mode.
 */
import { type ColorRoles, colorDark, colorLight } from './colorRoles';
import { border, radius, size, spacing } from './measures';
import { palette } from './palette';
import { shadow } from './shadow';
import { typography } from './typography';

const sharedTokens = { palette, spacing, border, size, radius, shadow, typography };

export type ThemeName = 'light' | 'dark';
export type Theme = typeof sharedTokens & { name: ThemeName; color: ColorRoles };

export const lightTheme: Theme = { ...sharedTokens, name: 'light', color: colorLight };
/**
 * Replaces only name and colours, so both themes share the very same token objects.
 */
export const darkTheme: Theme = { ...lightTheme, name: 'dark', color: colorDark };
