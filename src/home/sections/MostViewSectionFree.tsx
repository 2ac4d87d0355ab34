import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useGeneralSection } from './useGeneralSection';

export const MostViewSectionFree = () => (
  <ProductSectionList title={t('home.mostViewedFree')} {...useMostViewSectionFree()} />
);

const useMostViewSectionFree = () =>
  useGeneralSection({ cardKey: 'mostRateProductFree', sortBy: 'most_sold', costType: 'free' });
