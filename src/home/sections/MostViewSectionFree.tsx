import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useSubjectsSection } from './useSubjectsSection';

export const MostViewSectionFree = () => (
  <ProductSectionList title={t('home.mostViewedFree')} {...useMostViewSectionFree()} />
);

const useMostViewSectionFree = () =>
  useSubjectsSection({ cardKey: 'mostRateProductFree', sortBy: 'most_sold', costType: 'free' });
