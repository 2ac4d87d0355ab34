/*
 * Shows programming courses under tabs that come from a constant, not from the platform's tree.
 * The choice of a tab passes from useProductSectionParentCategories to useSubjectSection, which
 * narrows the cards and the see-all search by it.
 */
import {
  PROGRAMMING_CATEGORY_ID,
  PROGRAMMING_SUBCATEGORIES,
} from '#/catalogue/categories/sectionCategories';
import { ProductSectionList } from '#/catalogue/sections/ProductSectionList';
import { useProductSectionParentCategories } from '#/catalogue/sections/useProductSectionParentCategories';
import { t } from '#/texts/t';
import { useSubjectSection } from './useSubjectSection';

export const MostViewSectionProgramming = () => (
  <ProductSectionList
    title={t('home.mostViewedProgramming')}
    {...useMostViewSectionProgramming()}
  />
);

/**
 * The name given to the parent is translated here, as PROGRAMMING_CATEGORY_ID brings none.
 */
const useMostViewSectionProgramming = () =>
  useSubjectSection(
    useProductSectionParentCategories({
      persistKey: 'mostRateProductMonetaryProgramming',
      parent: { id: PROGRAMMING_CATEGORY_ID, name: t('home.programmingCategory') },
      subcategories: PROGRAMMING_SUBCATEGORIES,
    }),
  );
