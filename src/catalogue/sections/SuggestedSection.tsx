import { t } from '#/texts/t';
import { ProductSectionList } from './ProductSectionList';
import { useOwnList } from './useOwnList';

/** The courses that the platform suggests to the user; nothing for a guest. */
export const SuggestedSection = () => (
  <ProductSectionList
    title={t('home.suggestedForYou')}
    isHiddenWhenEmpty
    {...useSuggestedSection()}
  />
);

const useSuggestedSection = () => useOwnList('userRecommendedProducts', { listType: 'suggested' });
