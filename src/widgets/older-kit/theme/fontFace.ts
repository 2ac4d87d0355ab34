import type { TextStyle } from 'react-native';

type FontWeight = TextStyle['fontWeight'];

const isBold = (weight: FontWeight) => weight === 'bold' || Number(weight) >= 600;

/** The face of a family that a weight asks for. */
export function resolveFontFamilyForWeight(family: string, weight: FontWeight): string {
  if (family === 'shabnam' && isBold(weight)) return 'shabnam_bold';
  if (!family.startsWith('IRANYekanX')) return family;
  if (isBold(weight)) return 'IRANYekanX-Bold';
  return Number(weight) === 500 ? 'IRANYekanX-Medium' : 'IRANYekanX-Regular';
}

/**
 * Leaves the weight to the font file alone: asked for a bold weight, a phone would not thicken a loaded
 * font but take the system's own.
 */
export function withFace({ fontWeight, ...style }: TextStyle): TextStyle {
  const hasBoldTwin = style.fontFamily === 'shabnam' || style.fontFamily === 'Shabnam-FD';
  return hasBoldTwin && isBold(fontWeight)
    ? { ...style, fontFamily: `${style.fontFamily}_bold` }
    : style;
}
