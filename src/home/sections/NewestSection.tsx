/*
 * Shows the newest paid courses; see-all searches with the same order and cost, and takes the
 * chosen category along.
 */
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useGeneralSection } from '#/catalogue/sections/useGeneralSection';
import { t } from '#/texts/t';

export const NewestSection = () => (
  <ProductSectionList title={t('home.newest')} {...useNewestSection()} />
);

const useNewestSection = () =>
  useGeneralSection({ cardKey: 'newProductMonetary', sortBy: 'newest', costType: 'not_free' });
