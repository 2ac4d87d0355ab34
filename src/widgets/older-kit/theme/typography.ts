/*
 * Lists the older kit's text styles by name, each with its size, weight and family. `text` builds
 * those that have a line height; the others are written out. The names in `textStyles` become
 * `TextVariant`, and `typography` adds one entry that isn't a variant.
 */
import type { TextStyle } from 'react-native';

/**
 * Only `lineHeight` may be missing; the height of a line is then left to the platform and the
 * font.
 */
type TypographyStyle = Required<Pick<TextStyle, 'fontSize' | 'fontWeight' | 'fontFamily'>> &
  Pick<TextStyle, 'lineHeight'>;

/**
 * Size comes before line height: `text(14, 20, …)` sets letters of 14 on lines of 20. Both are
 * plain numbers, so swapping them still compiles.
 */
const text = (
  fontSize: number,
  lineHeight: number,
  fontWeight: TypographyStyle['fontWeight'],
  fontFamily: string,
): TypographyStyle => ({ fontSize, lineHeight, fontWeight, fontFamily });

/**
 * `satisfies` checks every entry but keeps the exact keys, which a `Record` annotation would widen
 * to any string. In `withFace`, H1 with its weight of 700 turns `shabnam` into `shabnam_bold`,
 * while Headline at 500 keeps the plain face.
 */
const textStyles = {
  H1: text(32, 40, '700', 'shabnam'),
  H2: text(28, 36, '700', 'shabnam'),
  H3: text(24, 32, '700', 'shabnam'),
  Headline: text(20, 28, '500', 'shabnam'),
  Subheadline01: text(18, 24, '700', 'shabnam'),
  Subheadline02: text(18, 28, '600', 'shabnam'),
  ButtonText: text(16, 22, '500', 'shabnam'),
  Body01: text(14, 20, '400', 'shabnam'),
  Body02: text(14, 20, '500', 'shabnam'),
  Caption01: text(12, 18, '400', 'shabnam'),
  Caption02: text(12, 16, '700', 'shabnam'),
  Caption03: text(14, 24, '600', 'shabnam'),
  Caption04: text(12, 18, '500', 'Shabnam-FD'),
  Button02: text(16, 24, '500', 'shabnam'),
  SubCaption01: text(10, 14, '500', 'Shabnam-FD'),
  SubCaption02: text(10, 14, '400', 'Shabnam-FD'),
  Headline600: { fontSize: 16, fontWeight: '600', fontFamily: 'shabnam' },
  TitleSemiBold: { fontSize: 14, fontWeight: '600', fontFamily: 'shabnam' },
  H1Yekan: text(32, 40, '700', 'IRANYekanX-Bold'),
  H2Yekan: text(28, 36, '700', 'IRANYekanX-Bold'),
  H3Yekan: text(24, 32, '700', 'IRANYekanX-Bold'),
  HeadlineYekan: text(20, 28, '500', 'IRANYekanX-Medium'),
  Subheadline01Yekan: { fontSize: 18, fontWeight: '500', fontFamily: 'IRANYekanX-Bold' },
  Subheadline02Yekan: text(18, 28, '500', 'IRANYekanX-Bold'),
  ButtonTextYekan: text(16, 22, '500', 'IRANYekanX-Medium'),
  Body01Yekan: text(14, 20, '400', 'IRANYekanX-Regular'),
  Body02Yekan: text(14, 20, '500', 'IRANYekanX-Medium'),
  Caption01Yekan: text(12, 18, '400', 'IRANYekanX-Regular'),
  Caption02Yekan: text(12, 16, '500', 'IRANYekanX-Bold'),
  Caption03Yekan: text(14, 24, '500', 'IRANYekanX-Bold'),
  Caption04Yekan: text(12, 18, '500', 'IRANYekanX-Medium'),
  Button02Yekan: text(16, 24, '500', 'IRANYekanX-Medium'),
  SubCaption01Yekan: text(10, 14, '500', 'IRANYekanX-Medium'),
  SubCaption02Yekan: text(10, 14, '400', 'IRANYekanX-Regular'),
} satisfies Record<string, TypographyStyle>;

export type TextVariant = keyof typeof textStyles;

/**
 * `persianDigitFontFamily` has a family but no size or weight, so it stays out of `textStyles` and
 * can't be chosen as a `TextVariant`.
 */
export const typography = {
  ...textStyles,
  persianDigitFontFamily: { fontFamily: 'Shabnam-FD' },
};
