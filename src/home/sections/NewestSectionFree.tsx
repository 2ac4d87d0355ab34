import { categories } from '#/catalogue/categories/categories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useGeneralSection } from './useGeneralSection';

export const NewestSectionFree = () => (
  <ProductSectionList title={t('home.newestFree')} {...useNewestSectionFree()} />
);

const useNewestSectionFree = () =>
  useGeneralSection({
    cardKey: 'newProductFree',
    sortBy: 'newest',
    costType: 'free',
    categories,
  });
