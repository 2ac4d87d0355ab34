import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useInfiniteProductSectionCards } from '#/catalogue/sections/useInfiniteProductSectionCards';
import { t } from '#/texts/t';
import { useSeeAll } from './useSeeAll';

export const WebinarsSection = () => (
  <ProductSectionList title={t('home.webinars')} isHiddenWhenEmpty {...useWebinarsSection()} />
);

function useWebinarsSection() {
  const { list } = useInfiniteProductSectionCards('webinarProducts');
  return { ...list, onClickSeeAll: useSeeAll({ productType: ['webinar'] }) };
}
