/*
 * Shows the newest free courses. Unlike the other general sections here, it passes its own
 * categories for the tabs.
 */
import { categories } from '#/catalogue/categories/categories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useGeneralSection } from '#/catalogue/sections/useGeneralSection';
import { t } from '#/texts/t';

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
