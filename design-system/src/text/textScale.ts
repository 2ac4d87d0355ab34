import { PixelRatio, type TextStyle } from 'react-native';

/** Boxes grow with their texts up to here. */
export const MAX_TEXT_SCALE = 1.3;

/**
 * How much larger than drawn the system wants its texts, as far as boxes can grow with them. Read once: a box
 * keeps its size until the app starts anew, and so must what stands in it.
 */
const textScale = Math.min(PixelRatio.getFontScale(), MAX_TEXT_SCALE);

/** The height of a box that holds a fixed number of lines. */
export const growWithText = (height: number): number => Math.ceil(height * Math.max(textScale, 1));

/**
 * A text to be drawn without the system's scaling. React Native's own limit stops the letters alone: their lines
 * would go on growing.
 */
export function scaleText(style: TextStyle): TextStyle {
  const { fontSize, lineHeight } = style;
  if (textScale === 1) return style;
  return {
    ...style,
    ...(fontSize && { fontSize: fontSize * textScale }),
    ...(lineHeight && { lineHeight: lineHeight * textScale }),
  };
}
