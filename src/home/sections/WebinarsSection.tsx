/*
 * Shows the webinars without tabs, and nothing at all when there are none. See-all opens the
 * search narrowed to the product type webinar.
 */
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { useSeeAll } from '#/catalogue/sections/useSeeAll';
import { t } from '#/texts/t';

export const WebinarsSection = () => (
  <ProductSectionList title={t('home.webinars')} isHiddenWhenEmpty {...useWebinarsSection()} />
);

function useWebinarsSection() {
  const { list } = useInfiniteProductSectionCards('webinarProducts');
  return { ...list, onClickSeeAll: useSeeAll({ productType: ['webinar'] }) };
}
