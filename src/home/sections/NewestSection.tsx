import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useSubjectsSection } from './useSubjectsSection';

export const NewestSection = () => (
  <ProductSectionList title={t('home.newest')} {...useNewestSection()} />
);

const useNewestSection = () =>
  useSubjectsSection({ cardKey: 'newProductMonetary', sortBy: 'newest', costType: 'not_free' });
