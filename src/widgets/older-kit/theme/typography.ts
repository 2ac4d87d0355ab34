import type { TextStyle } from 'react-native';

type TypographyStyle = Required<Pick<TextStyle, 'fontSize' | 'fontWeight' | 'fontFamily'>> &
  Pick<TextStyle, 'lineHeight'>;

const textStyles = {
  H1: { fontSize: 32, lineHeight: 40, fontWeight: '700', fontFamily: 'shabnam' },
  H2: { fontSize: 28, lineHeight: 36, fontWeight: '700', fontFamily: 'shabnam' },
  H3: { fontSize: 24, lineHeight: 32, fontWeight: '700', fontFamily: 'shabnam' },
  Headline: { fontSize: 20, lineHeight: 28, fontWeight: '500', fontFamily: 'shabnam' },
  Subheadline01: { fontSize: 18, lineHeight: 24, fontWeight: '700', fontFamily: 'shabnam' },
  Subheadline02: { fontSize: 18, lineHeight: 28, fontWeight: '600', fontFamily: 'shabnam' },
  ButtonText: { fontSize: 16, lineHeight: 22, fontWeight: '500', fontFamily: 'shabnam' },
  Body01: { fontSize: 14, lineHeight: 20, fontWeight: '400', fontFamily: 'shabnam' },
  Body02: { fontSize: 14, lineHeight: 20, fontWeight: '500', fontFamily: 'shabnam' },
  Caption01: { fontSize: 12, lineHeight: 18, fontWeight: '400', fontFamily: 'shabnam' },
  Caption02: { fontSize: 12, lineHeight: 16, fontWeight: '700', fontFamily: 'shabnam' },
  Caption03: { fontSize: 14, lineHeight: 24, fontWeight: '600', fontFamily: 'shabnam' },
  Caption04: { fontSize: 12, lineHeight: 18, fontWeight: '500', fontFamily: 'Shabnam-FD' },
  Button02: { fontSize: 16, lineHeight: 24, fontWeight: '500', fontFamily: 'shabnam' },
  SubCaption01: { fontSize: 10, lineHeight: 14, fontWeight: '500', fontFamily: 'Shabnam-FD' },
  SubCaption02: { fontSize: 10, lineHeight: 14, fontWeight: '400', fontFamily: 'Shabnam-FD' },
  Headline600: { fontSize: 16, fontWeight: '600', fontFamily: 'shabnam' },
  TitleSemiBold: { fontSize: 14, fontWeight: '600', fontFamily: 'shabnam' },
  H1Yekan: { fontSize: 32, lineHeight: 40, fontWeight: '700', fontFamily: 'IRANYekanX-Bold' },
  H2Yekan: { fontSize: 28, lineHeight: 36, fontWeight: '700', fontFamily: 'IRANYekanX-Bold' },
  H3Yekan: { fontSize: 24, lineHeight: 32, fontWeight: '700', fontFamily: 'IRANYekanX-Bold' },
  HeadlineYekan: {
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Medium',
  },
  Subheadline01Yekan: { fontSize: 18, fontWeight: '500', fontFamily: 'IRANYekanX-Bold' },
  Subheadline02Yekan: {
    fontSize: 18,
    lineHeight: 28,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Bold',
  },
  ButtonTextYekan: {
    fontSize: 16,
    lineHeight: 22,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Medium',
  },
  Body01Yekan: {
    fontSize: 14,
    lineHeight: 20,
    fontWeight: '400',
    fontFamily: 'IRANYekanX-Regular',
  },
  Body02Yekan: { fontSize: 14, lineHeight: 20, fontWeight: '500', fontFamily: 'IRANYekanX-Medium' },
  Caption01Yekan: {
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '400',
    fontFamily: 'IRANYekanX-Regular',
  },
  Caption02Yekan: {
    fontSize: 12,
    lineHeight: 16,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Bold',
  },
  Caption03Yekan: {
    fontSize: 14,
    lineHeight: 24,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Bold',
  },
  Caption04Yekan: {
    fontSize: 12,
    lineHeight: 18,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Medium',
  },
  Button02Yekan: {
    fontSize: 16,
    lineHeight: 24,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Medium',
  },
  SubCaption01Yekan: {
    fontSize: 10,
    lineHeight: 14,
    fontWeight: '500',
    fontFamily: 'IRANYekanX-Medium',
  },
  SubCaption02Yekan: {
    fontSize: 10,
    lineHeight: 14,
    fontWeight: '400',
    fontFamily: 'IRANYekanX-Regular',
  },
} satisfies Record<string, TypographyStyle>;

export type TextVariant = keyof typeof textStyles;

export const typography: Record<TextVariant, TypographyStyle> & {
  persianDigitFontFamily: { fontFamily: string };
} = {
  ...textStyles,
  persianDigitFontFamily: { fontFamily: 'Shabnam-FD' },
};
