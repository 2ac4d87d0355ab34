import { fonts as designSystemFonts } from 'design-system/fonts';

const {
  iran_yekan_x_regular,
  iran_yekan_x_medium,
  iran_yekan_x_demibold,
  iran_yekan_x_regular_fa,
  iran_yekan_x_demibold_fa,
} = designSystemFonts;

/** The fonts of both kits by family: to be loaded before the first text is drawn. */
export const fonts = {
  ...designSystemFonts,
  shabnam: iran_yekan_x_regular,
  shabnam_bold: iran_yekan_x_demibold,
  'Shabnam-FD': iran_yekan_x_regular_fa,
  'Shabnam-FD_bold': iran_yekan_x_demibold_fa,
  'IRANYekanX-Regular': iran_yekan_x_regular,
  'IRANYekanX-Medium': iran_yekan_x_medium,
  'IRANYekanX-Bold': iran_yekan_x_demibold,
  AppIcons: require('../icon/AppIcons.ttf'),
};
