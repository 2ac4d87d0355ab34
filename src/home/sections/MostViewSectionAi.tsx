/*
 * Shows courses of one category under tabs for its parts, which useTreeSection looks up by
 * AI_CATEGORY_ID.
 */
import { AI_CATEGORY_ID, AI_SUBCATEGORY_COUNT } from '#/catalogue/categories/sectionCategories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useTreeSection } from './useTreeSection';

export const MostViewSectionAi = () => (
  <ProductSectionList title={t('home.mostViewedAi')} {...useMostViewSectionAi()} />
);

/**
 * persistKey keeps this section's chosen tab apart from the other sections'.
 */
const useMostViewSectionAi = () =>
  useTreeSection({
    persistKey: 'mostRateProductMonetaryAi',
    parentId: AI_CATEGORY_ID,
    count: AI_SUBCATEGORY_COUNT,
  });
