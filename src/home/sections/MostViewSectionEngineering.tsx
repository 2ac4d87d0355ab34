/*
 * Shows engineering courses under tabs for a fixed set of subcategories.
 * useProductSectionParentCategories keeps the chosen tab, and useSubjectSection turns it into the
 * list and the see-all action.
 */
import {
  ENGINEERING_CATEGORY_ID,
  ENGINEERING_SUBCATEGORIES,
} from '#/catalogue/categories/sectionCategories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useProductSectionParentCategories } from '#/catalogue/sections/useProductSectionParentCategories';
import { t } from '#/texts/t';
import { useSubjectSection } from './useSubjectSection';

export const MostViewSectionEngineering = () => (
  <ProductSectionList
    title={t('home.mostViewedEngineering')}
    {...useMostViewSectionEngineering()}
  />
);

/**
 * The parent is a choice too: its tab asks for the whole category by ENGINEERING_CATEGORY_ID.
 */
const useMostViewSectionEngineering = () =>
  useSubjectSection(
    useProductSectionParentCategories({
      persistKey: 'mostRateProductMonetaryEngineering',
      parent: { id: ENGINEERING_CATEGORY_ID, name: t('home.engineeringCategory') },
      subcategories: ENGINEERING_SUBCATEGORIES,
    }),
  );
