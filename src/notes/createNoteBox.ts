import type { Theme } from 'design-system';
import type { ViewStyle } from 'react-native';

/** The frame around notes. */
export const createNoteBox = ({ border, color, radius }: Theme): ViewStyle => ({
  overflow: 'hidden',
  borderWidth: border.border_size_1,
  borderColor: color.border.default,
  borderRadius: radius.rounded12,
  backgroundColor: color.bg.primary,
});
