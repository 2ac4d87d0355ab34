/*
 * Shows the most-rated free courses; see-all opens a search for free courses, the most sold first.
 */
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useGeneralSection } from '#/catalogue/sections/useGeneralSection';
import { t } from '#/texts/t';

export const MostViewSectionFree = () => (
  <ProductSectionList title={t('home.mostViewedFree')} {...useMostViewSectionFree()} />
);

const useMostViewSectionFree = () =>
  useGeneralSection({ cardKey: 'mostRateProductFree', sortBy: 'most_sold', costType: 'free' });
