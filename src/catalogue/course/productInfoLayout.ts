/** The bar that stays at the top of a course's page. */
export const PRODUCT_HEADER_HEIGHT = 56;

export const getPlayerHeight = (width: number) => Math.round((width * 9) / 16);
