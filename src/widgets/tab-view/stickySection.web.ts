import type { ViewStyle } from 'react-native';

/** The browser keeps the section at the top itself, off the main thread. */
export const stickyScrollView = {};
export const stickyStyle = { position: 'sticky' as ViewStyle['position'], top: 0, zIndex: 10 };
