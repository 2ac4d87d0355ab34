import type { TextStyle } from 'react-native';

/** The look of a text whose lines fill their room. A phone puts the last one where the layout begins. */
export const justify = (direction: 'rtl' | 'ltr'): TextStyle => ({
  textAlign: 'justify',
  direction,
});
