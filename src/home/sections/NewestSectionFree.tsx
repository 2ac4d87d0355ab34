import { categories } from '#/catalogue/categories/categories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useSubjectsSection } from './useSubjectsSection';

export const NewestSectionFree = () => (
  <ProductSectionList title={t('home.newestFree')} {...useNewestSectionFree()} />
);

const useNewestSectionFree = () =>
  useSubjectsSection({
    cardKey: 'newProductFree',
    sortBy: 'newest',
    costType: 'free',
    categories,
  });
