export { AppText } from './text/AppText';
export { commonStyles } from './text/commonStyles';
export { NativeText } from './text/NativeText';
export { ThemeProvider, useStyledTheme, useTheme } from './theme/ThemeProvider';
