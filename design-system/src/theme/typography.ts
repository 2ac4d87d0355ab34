/*
 * Defines the text styles of the design system: each variant joins a size, a line height, a weight
 * and a font family. The set can be built with either of two groups of faces, which differ in how
 * they draw digits; `typography` is the one with Persian digits.
 */
import type { TextStyle } from 'react-native';

/**
 * No weight reaches 700, from where a phone would swap the loaded font for its own bold one.
 * `ExtraBold` therefore equals `DemiBold`.
 */
export const FontWeights = { Regular: 400, Medium: 500, DemiBold: 600, ExtraBold: 600 } as const;

export const ENFontNames = {
  Regular: 'iran_yekan_x_regular',
  Medium: 'iran_yekan_x_medium',
  DemiBold: 'iran_yekan_x_demibold',
} as const;

/** The same faces drawing the digits 0 to 9 with Persian shapes; the text itself keeps its digits. */
export const FAFontNames = {
  Regular: 'iran_yekan_x_regular_fa',
  Medium: 'iran_yekan_x_medium_fa',
  DemiBold: 'iran_yekan_x_demibold_fa',
} as const;

export const FontSizes = {
  Size1: 10,
  Size2: 11,
  Size3: 12,
  Size4: 14,
  Size5: 16,
  Size6: 18,
  Size7: 20,
  Size8: 24,
  Size9: 28,
  Size10: 32,
  Size11: 40,
  Size12: 48,
} as const;

/**
 * Both groups of faces have the same keys, so the choice changes the family alone and leaves
 * sizes, lines and weights equal.
 */
export function typographyFN(persianDigits = true) {
  const families = persianDigits ? FAFontNames : ENFontNames;
  // One `face` selects both weight and family, so the two cannot disagree.
  const text = (size: keyof typeof FontSizes, lineHeight: number, face: keyof typeof families) =>
    ({
      fontSize: FontSizes[size],
      lineHeight,
      fontWeight: FontWeights[face],
      fontFamily: families[face],
    }) satisfies TextStyle;

  // `Body_md` comes out as size 14, line height 28, weight 400 and the regular face. `Button_md`
  // has the same size but a line of only 20, so variants of equal size still differ in height.
  return {
    Display_xlg: text('Size12', 72, 'Regular'),
    Display_lg_regular: text('Size11', 68, 'Regular'),
    Display_lg_extrabold: text('Size11', 68, 'DemiBold'),
    Display_md: text('Size10', 56, 'Medium'),
    Display_sm: text('Size9', 78, 'DemiBold'),
    Headline_xlg: text('Size8', 36, 'DemiBold'),
    Headline_lg: text('Size7', 32, 'DemiBold'),
    Headline_md: text('Size6', 28, 'DemiBold'),
    Headline_sm: text('Size5', 24, 'DemiBold'),
    Headline_xsm: text('Size4', 20, 'DemiBold'),
    Headline_xxsm: text('Size3', 16, 'DemiBold'),
    Title_xlg: text('Size6', 28, 'Medium'),
    Title_lg: text('Size5', 26, 'Medium'),
    Title_md_demibold: text('Size4', 24, 'DemiBold'),
    Title_md_medium: text('Size4', 24, 'Medium'),
    Title_sm: text('Size3', 22, 'Medium'),
    Title_xsm: text('Size2', 20, 'Medium'),
    Body_xlg: text('Size6', 36, 'Regular'),
    Body_lg: text('Size5', 32, 'Regular'),
    Body_md: text('Size4', 28, 'Regular'),
    Body_sm: text('Size3', 24, 'Regular'),
    Body_xsm: text('Size2', 20, 'Regular'),
    Body_xxsm: text('Size1', 16, 'Regular'),
    Button_xlg: text('Size6', 28, 'Medium'),
    Button_lg: text('Size5', 24, 'Medium'),
    Button_md: text('Size4', 20, 'Medium'),
    Button_sm: text('Size3', 16, 'Medium'),
  };
}

export const typography = typographyFN();

export type TextVariant = keyof typeof typography;
