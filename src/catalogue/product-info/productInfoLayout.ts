/** The bar that stays at the top of a course's page. */
export const PRODUCT_HEADER_HEIGHT = 56;

export const getPlayerHeight = (width: number) => Math.round((width * 9) / 16);

/** Width by height of the cover that stands in place of a player. */
export const COVER_ASPECT_RATIO = 328 / 167;
