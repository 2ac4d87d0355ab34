/** The bar that stays at the top of a course's page. */
export const PRODUCT_HEADER_HEIGHT = 56;

/** In a low window, such as half of a tablet's screen, it leaves the other half to what stands below. */
export const getPlayerHeight = ({ width, height }: { width: number; height: number }) =>
  Math.round(Math.min((width * 9) / 16, height / 2));
