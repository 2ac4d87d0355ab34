import type { TextStyle } from 'react-native';

/** Boxes grow with their texts up to here. */
export const MAX_TEXT_SCALE = 1.3;

/** How texts and their boxes are drawn where the system wants its letters so much larger. */
export function createTextScale(fontScale: number) {
  const textScale = Math.min(fontScale, MAX_TEXT_SCALE);
  return {
    /** The height of a box that holds a fixed number of lines. */
    growWithText: (height: number): number => Math.ceil(height * Math.max(textScale, 1)),
    /**
     * A text to be drawn without the system's scaling. React Native's own limit stops the letters alone: their
     * lines would go on growing.
     */
    scaleText(style: TextStyle): TextStyle {
      const { fontSize, lineHeight } = style;
      if (textScale === 1) return style;
      return {
        ...style,
        ...(fontSize && { fontSize: fontSize * textScale }),
        ...(lineHeight && { lineHeight: lineHeight * textScale }),
      };
    },
  };
}
