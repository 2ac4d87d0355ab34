export { AppText } from './text/AppText';
export { commonStyles } from './text/commonStyles';
export { NativeText } from './text/NativeText';
export { stylesOf } from './theme/stylesOf';
export { ThemeProvider, useStyledTheme, useTheme } from './theme/ThemeProvider';
