import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useGeneralSection } from './useGeneralSection';

export const NewestSection = () => (
  <ProductSectionList title={t('home.newest')} {...useNewestSection()} />
);

const useNewestSection = () =>
  useGeneralSection({ cardKey: 'newProductMonetary', sortBy: 'newest', costType: 'not_free' });
