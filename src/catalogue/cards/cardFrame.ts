import type { Theme } from 'design-system';

export const PRODUCT_CARD_GRID_WIDTH = 180;
export const CARD_PICTURE_HEIGHT = 91;
/** The height of a card, which is a little higher with the subscription footer. */
export const getCardHeight = ({ growWithText }: Theme, hasSubscriptionFooter = false) =>
  CARD_PICTURE_HEIGHT + growWithText(hasSubscriptionFooter ? 191 : 177);

const MARGIN = 8;
/** The room that a card takes in a strip. */
export const CARD_EXTENT = PRODUCT_CARD_GRID_WIDTH + 2 * MARGIN;

/** The box of every upright card. All are of one size, so that strips need not measure them. */
export const createCardFrame = (theme: Theme) => ({
  width: PRODUCT_CARD_GRID_WIDTH,
  height: getCardHeight(theme),
  marginHorizontal: MARGIN,
  borderWidth: theme.border.border_size_1,
  borderColor: theme.color.border.card,
  borderRadius: theme.radius.rounded8,
  backgroundColor: theme.color.bg.primary,
});
