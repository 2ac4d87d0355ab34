/**
 * Gives each rating size the side of a star, the gap between stars and the text measures of a
 * star's number.
 */
export const ratingSizes = {
  xs: { starSize: 16, gap: 2, fontSize: 8, lineHeight: 10 },
  sm: { starSize: 20, gap: 4, fontSize: 10, lineHeight: 12 },
  md: { starSize: 24, gap: 4, fontSize: 11, lineHeight: 14 },
  lg: { starSize: 32, gap: 6, fontSize: 13, lineHeight: 16 },
  xl: { starSize: 40, gap: 8, fontSize: 16, lineHeight: 20 },
} as const;

export type RatingMeasures = (typeof ratingSizes)[keyof typeof ratingSizes];
