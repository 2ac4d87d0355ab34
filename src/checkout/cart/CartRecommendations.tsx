import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useCartRecommendations } from './useCartRecommendations';

/** What goes well with the courses in the cart. */
export const CartRecommendations = () => (
  <ProductSectionList
    title={t('home.suggestedForYou')}
    isHiddenWhenEmpty
    {...useCartRecommendations()}
  />
);
