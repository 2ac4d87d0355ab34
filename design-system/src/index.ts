export { ThousandSeparator, toEnglishDigits, toPersianDigits } from './digits';
export { fonts } from './fonts';
export { AppText } from './text/AppText';
export { commonStyles } from './text/commonStyles';
export { NativeText } from './text/NativeText';
export { stylesOf } from './theme/stylesOf';
export { ThemeProvider, useStyledTheme, useTheme } from './theme/ThemeProvider';
export type { Theme, ThemeName } from './theme/theme';
export type { TextVariant } from './theme/typography';
