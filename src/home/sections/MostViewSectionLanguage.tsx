/*
 * Shows language courses under tabs that useTreeSection takes from the platform's category tree,
 * so the names can change without a change here.
 */
import {
  LANGUAGE_CATEGORY_ID,
  LANGUAGE_SUBCATEGORY_COUNT,
} from '#/catalogue/categories/sectionCategories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { t } from '#/texts/t';
import { useTreeSection } from './useTreeSection';

export const MostViewSectionLanguage = () => (
  <ProductSectionList title={t('home.mostViewedLanguage')} {...useMostViewSectionLanguage()} />
);

/**
 * The chosen tab is remembered under persistKey; renaming it loses earlier choices.
 */
const useMostViewSectionLanguage = () =>
  useTreeSection({
    persistKey: 'mostRateProductMonetaryLanguage',
    parentId: LANGUAGE_CATEGORY_ID,
    count: LANGUAGE_SUBCATEGORY_COUNT,
  });
