import type { Theme } from 'design-system';
import { growWithText } from 'design-system/foundation';

export const PRODUCT_CARD_GRID_WIDTH = 180;
export const CARD_PICTURE_HEIGHT = 91;
export const PRODUCT_CARD_GRID_HEIGHT = CARD_PICTURE_HEIGHT + growWithText(177);
/** With the subscription footer. */
export const PRODUCT_CARD_SUBSCRIPTION_HEIGHT = CARD_PICTURE_HEIGHT + growWithText(191);

const MARGIN = 8;
/** The room that a card takes in a strip. */
export const CARD_EXTENT = PRODUCT_CARD_GRID_WIDTH + 2 * MARGIN;

/** The box of every upright card. All are of one size, so that strips need not measure them. */
export const createCardFrame = ({ border, color, radius }: Theme) => ({
  width: PRODUCT_CARD_GRID_WIDTH,
  height: PRODUCT_CARD_GRID_HEIGHT,
  marginHorizontal: MARGIN,
  borderWidth: border.border_size_1,
  borderColor: color.border.card,
  borderRadius: radius.rounded8,
  backgroundColor: color.bg.primary,
});
