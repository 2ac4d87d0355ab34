import { fonts as kitFonts } from 'design-system/fonts';

/** The fonts of both kits by family: to be loaded before the first text is drawn. */
export const fonts = {
  ...kitFonts,
  shabnam: kitFonts.iran_yekan_x_regular,
  shabnam_bold: kitFonts.iran_yekan_x_demibold,
  'Shabnam-FD': kitFonts.iran_yekan_x_regular_fa,
  'Shabnam-FD_bold': kitFonts.iran_yekan_x_demibold_fa,
  'IRANYekanX-Regular': kitFonts.iran_yekan_x_regular,
  'IRANYekanX-Medium': kitFonts.iran_yekan_x_medium,
  'IRANYekanX-Bold': kitFonts.iran_yekan_x_demibold,
  AppIcons: require('../icon/AppIcons.ttf'),
};
