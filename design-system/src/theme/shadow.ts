/*
 * Builds ready style objects for shadows from a colour and one of a few depths.
 */
import { palette } from './palette';

/**
 * Sets both kinds of shadow: the offset, opacity and radius that iOS draws, and the `elevation`
 * that Android uses. The offset is vertical only.
 */
function preset(
  shadowColor: string,
  { y, opacity, blur, elevation }: Record<'y' | 'opacity' | 'blur' | 'elevation', number>,
) {
  const shadowOffset = { width: 0, height: y };
  return { shadowColor, shadowOffset, shadowOpacity: opacity, shadowRadius: blur, elevation };
}

/**
 * Only `elevation` rises steadily from SM to XLG; LG has a smaller offset and blur than MD.
 */
const SM = { y: 1, opacity: 0.01, blur: 0, elevation: 1 };
const MD = { y: 4, opacity: 0.1, blur: 10, elevation: 4 };
const LG = { y: 2, opacity: 0.1, blur: 1, elevation: 5 };
const XLG = { y: 8, opacity: 0.15, blur: 20, elevation: 6 };

export const shadow = {
  'shadow-primary-sm': preset(palette.black, SM),
  'shadow-primary-md': preset(palette.black, MD),
  'shadow-primary-lg': preset(palette.black, LG),
  'shadow-primary-xlg': preset(palette.black, XLG),
  'shadow-brand-sm': preset(palette.brand_500, SM),
  'shadow-brand-md': preset(palette.brand_500, MD),
  'shadow-brand-lg': preset(palette.brand_500, LG),
  'shadow-brand-xlg': preset(palette.brand_500, XLG),
  'shadow-fab-button': preset(palette.grey_1000, { y: 4, opacity: 0.3, blur: 8, elevation: 5 }),
};
